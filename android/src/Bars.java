package com.morvane.app;

import android.graphics.Insets;
import android.os.Build;
import android.view.View;
import android.view.WindowInsets;

/** Sees to it that the bars of the system and the keyboard lie over nothing that the user needs. */
class Bars implements View.OnApplyWindowInsetsListener {
  // Without SYSTEM_UI_FLAG_LAYOUT_STABLE, by which the system would tell of hidden bars as if they showed.
  private static final int EDGE_TO_EDGE = View.SYSTEM_UI_FLAG_LAYOUT_FULLSCREEN
    | View.SYSTEM_UI_FLAG_LAYOUT_HIDE_NAVIGATION
    | View.SYSTEM_UI_FLAG_LIGHT_NAVIGATION_BAR;
  private static final int HIDDEN = View.SYSTEM_UI_FLAG_FULLSCREEN
    | View.SYSTEM_UI_FLAG_HIDE_NAVIGATION
    | View.SYSTEM_UI_FLAG_IMMERSIVE_STICKY;

  private final MainActivity activity;
  /**
   * Whether the web view tells its pages of the bars. Before version 144 it does so only as long as it fills the window, which
   * it doesn't above a keyboard. There the pages end where the bars begin.
   */
  private final boolean pagesKnow;
  boolean shown;
  private boolean overDark;

  Bars(MainActivity activity) {
    this.activity = activity;
    pagesKnow = activity.webVersion() >= 144;
    show(false);
  }

  void show(boolean shown) {
    this.shown = shown;
    draw();
  }

  /** The status bar lies over the header of the page: over a dark one its icons are light. */
  void setOverDark(boolean overDark) {
    this.overDark = overDark && pagesKnow;
    draw();
  }

  private void draw() {
    int icons = overDark ? 0 : View.SYSTEM_UI_FLAG_LIGHT_STATUS_BAR;
    activity.getWindow().getDecorView().setSystemUiVisibility(EDGE_TO_EDGE | icons | (shown ? 0 : HIDDEN));
  }

  @Override
  public WindowInsets onApplyWindowInsets(View view, WindowInsets insets) {
    int left = insets.getSystemWindowInsetLeft();
    int top = insets.getSystemWindowInsetTop();
    int right = insets.getSystemWindowInsetRight();
    int bottom = insets.getSystemWindowInsetBottom();
    if (!pagesKnow) {
      view.setPadding(left, top, right, bottom);
      return insets.consumeSystemWindowInsets();
    }
    // A page that only knew of the keyboard would leave its lower end under it.
    boolean hasKeyboard = bottom > insets.getStableInsetBottom();
    view.setPadding(0, 0, 0, hasKeyboard ? bottom : 0);
    if (!hasKeyboard) return insets;
    if (Build.VERSION.SDK_INT < 30) return insets.replaceSystemWindowInsets(left, top, right, 0);
    return new WindowInsets.Builder(insets)
      .setInsets(WindowInsets.Type.ime(), Insets.NONE)
      .setInsets(WindowInsets.Type.navigationBars(), Insets.NONE)
      .build();
  }
}
