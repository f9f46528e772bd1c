package com.morvane.app;

import android.content.ActivityNotFoundException;
import android.content.ClipData;
import android.content.Intent;
import android.graphics.Bitmap;
import android.graphics.Color;
import android.net.Uri;
import android.os.Message;
import android.provider.MediaStore;
import android.view.View;
import android.webkit.ConsoleMessage;
import android.webkit.ValueCallback;
import android.webkit.WebChromeClient;
import android.webkit.WebResourceRequest;
import android.webkit.WebView;
import android.webkit.WebViewClient;

/** What a page asks the window for: files, the camera, another window and the whole screen. */
class Chooser extends WebChromeClient {
  private final MainActivity activity;
  private ValueCallback<Uri[]> waiting;
  /** Where the camera puts its picture; null while files are chosen. */
  private Uri photo;
  private View fullScreen;
  private CustomViewCallback onLeave;

  Chooser(MainActivity activity) {
    this.activity = activity;
  }

  @Override
  public boolean onShowFileChooser(WebView view, ValueCallback<Uri[]> callback, FileChooserParams params) {
    // The page still waits for the one before, which the system has dropped.
    answer(false, null);
    waiting = callback;
    // The page may still read the photos that it has got so far.
    photo = params.isCaptureEnabled() ? Files.address("photo-" + System.currentTimeMillis() + ".jpg") : null;
    boolean several = params.getMode() == FileChooserParams.MODE_OPEN_MULTIPLE;
    try {
      activity.startActivityForResult(
        photo == null
          ? params.createIntent().putExtra(Intent.EXTRA_ALLOW_MULTIPLE, several)
          : new Intent(MediaStore.ACTION_IMAGE_CAPTURE).putExtra(MediaStore.EXTRA_OUTPUT, photo),
        0
      );
    } catch (ActivityNotFoundException | SecurityException error) {
      answer(false, null);
    }
    return true;
  }

  void answer(boolean chosen, Intent data) {
    if (waiting == null) return;
    waiting.onReceiveValue(chosen ? files(data) : null);
    waiting = null;
  }

  private Uri[] files(Intent data) {
    if (photo != null) return new Uri[] { photo };
    if (data == null) return null;
    ClipData several = data.getClipData();
    if (several == null) return data.getData() == null ? null : new Uri[] { data.getData() };
    Uri[] files = new Uri[several.getItemCount()];
    for (int i = 0; i < files.length; i++) files[i] = several.getItemAt(i).getUri();
    return files;
  }

  /** A web page opens a window of its own: that is one of the browser. Where it leads is only told to a web view. */
  @Override
  public boolean onCreateWindow(WebView view, boolean isDialog, boolean isTouched, Message answer) {
    if (!isTouched) return false;
    final WebView window = new WebView(activity);
    window.setWebViewClient(new WebViewClient() {
      @Override
      public boolean shouldOverrideUrlLoading(WebView view, WebResourceRequest request) {
        activity.phone.openOutside(request.getUrl().toString());
        // Not while it still speaks.
        activity.frame.post(new Runnable() {
          @Override
          public void run() {
            window.destroy();
          }
        });
        return true;
      }
    });
    ((WebView.WebViewTransport) answer.obj).setWebView(window);
    answer.sendToTarget();
    return true;
  }

  /** A video in the page of somebody else wants the screen for itself. */
  @Override
  public void onShowCustomView(View view, CustomViewCallback callback) {
    fullScreen = view;
    onLeave = callback;
    view.setBackgroundColor(Color.BLACK);
    activity.frame.addView(view);
    activity.bars.show(false);
    activity.turn(true);
  }

  @Override
  public void onHideCustomView() {
    activity.frame.removeView(fullScreen);
    fullScreen = null;
    activity.bars.show(true);
    activity.turn(false);
  }

  boolean leaveFullScreen() {
    if (fullScreen == null) return false;
    onLeave.onCustomViewHidden();
    return true;
  }

  /** What the pages log tells of the user. A release keeps it from the log of the phone. */
  @Override
  public boolean onConsoleMessage(ConsoleMessage message) {
    return !activity.isDebuggable();
  }

  /** Otherwise a grey picture of the system stands where a video will be. */
  @Override
  public Bitmap getDefaultVideoPoster() {
    return Bitmap.createBitmap(1, 1, Bitmap.Config.ARGB_8888);
  }
}
