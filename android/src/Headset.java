package com.morvane.app;

import android.content.BroadcastReceiver;
import android.content.Context;
import android.content.Intent;
import android.content.IntentFilter;
import android.media.AudioManager;
import android.webkit.WebView;

/** Pauses the video when the headset comes off: everybody around would hear it. */
class Headset extends BroadcastReceiver {
  static final IntentFilter OFF = new IntentFilter(AudioManager.ACTION_AUDIO_BECOMING_NOISY);

  private final WebView web;

  Headset(WebView web) {
    this.web = web;
  }

  @Override
  public void onReceive(Context context, Intent intent) {
    web.evaluateJavascript("document.querySelectorAll('video').forEach(video => video.pause())", null);
  }
}
