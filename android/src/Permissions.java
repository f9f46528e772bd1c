package com.morvane.app;

import android.content.pm.PackageManager;
import android.os.Build;

/** Asks the user for what the system protects. Each question gets an answer, even when the system drops it. */
class Permissions {
  private final MainActivity activity;
  private Bridge.Answer waiting;

  Permissions(MainActivity activity) {
    this.activity = activity;
  }

  void ask(String wish, Bridge.Answer answer) {
    String name = nameOf(wish);
    if (name == null) {
      answer.give("granted");
      return;
    }
    // The system knows one question at a time.
    if (waiting != null) waiting.give("denied");
    waiting = answer;
    activity.requestPermissions(new String[] { "android.permission." + name }, 0);
  }

  /** Null for what this system gives without a question. */
  private static String nameOf(String wish) {
    switch (wish) {
      case "notifications":
        return Build.VERSION.SDK_INT < 33 ? null : "POST_NOTIFICATIONS";
      case "album":
        return Build.VERSION.SDK_INT < 29 ? "WRITE_EXTERNAL_STORAGE" : null;
      default:
        throw new IllegalArgumentException(wish);
    }
  }

  void answer(String[] names, int[] results) {
    if (waiting == null) return;
    boolean granted = results.length > 0 && results[0] == PackageManager.PERMISSION_GRANTED;
    boolean mayAskAgain = names.length == 0 || activity.shouldShowRequestPermissionRationale(names[0]);
    waiting.give(granted ? "granted" : mayAskAgain ? "denied" : "permanentlyDenied");
    waiting = null;
  }
}
