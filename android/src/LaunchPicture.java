package com.morvane.app;

import android.content.Context;
import android.graphics.BitmapFactory;
import android.graphics.Color;
import android.widget.ImageView;
import android.widget.LinearLayout;
import java.io.IOException;

/** The launch page as `index.html` draws it. It hides the web view until that has drawn the same. */
class LaunchPicture extends LinearLayout {
  LaunchPicture(Context context) {
    super(context);
    setOrientation(VERTICAL);
    setBackgroundColor(Color.WHITE);
    int band = Math.round(120 * context.getResources().getDisplayMetrics().density);
    add("launch_middle.png", new LayoutParams(LayoutParams.MATCH_PARENT, 0, 1));
    add("launch_bottom.png", new LayoutParams(LayoutParams.MATCH_PARENT, band));
  }

  private void add(String name, LayoutParams place) {
    ImageView picture = new ImageView(getContext());
    picture.setScaleType(ImageView.ScaleType.CENTER_CROP);
    try {
      picture.setImageBitmap(BitmapFactory.decodeStream(getContext().getAssets().open("assets/image/" + name)));
    } catch (IOException error) {
      throw new IllegalStateException(error);
    }
    addView(picture, place);
  }
}
