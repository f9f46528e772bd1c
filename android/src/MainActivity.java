package com.morvane.app;

import android.app.Activity;
import android.app.AlertDialog;
import android.content.DialogInterface;
import android.content.Intent;
import android.content.pm.ActivityInfo;
import android.content.pm.ApplicationInfo;
import android.graphics.Color;
import android.os.Bundle;
import android.webkit.CookieManager;
import android.webkit.DownloadListener;
import android.webkit.ValueCallback;
import android.webkit.WebSettings;
import android.webkit.WebView;
import android.widget.FrameLayout;
import java.util.regex.Matcher;
import java.util.regex.Pattern;

/** The one window of the app. It shows the pages of the package in a web view. */
public class MainActivity extends Activity {
  /** The oldest that the app has been tried in. In China most phones keep the one that they came with. */
  private static final int OLDEST_WEB_VIEW = 92;

  FrameLayout frame;
  WebView web;
  Bars bars;
  Bridge bridge;
  Chooser chooser;
  Permissions permissions;
  Phone phone;

  @Override
  protected void onCreate(Bundle saved) {
    super.onCreate(saved);
    // A window that the system restores lies on its side when a video had turned it.
    setRequestedOrientation(ActivityInfo.SCREEN_ORIENTATION_PORTRAIT);
    bars = new Bars(this);
    frame = new FrameLayout(this);
    frame.setBackgroundColor(Color.WHITE);
    frame.setOnApplyWindowInsetsListener(bars);
    web = new WebView(this);
    frame.addView(web);
    LaunchPicture picture = new LaunchPicture(this);
    frame.addView(picture);
    setContentView(frame);

    bridge = new Bridge(this);
    chooser = new Chooser(this);
    permissions = new Permissions(this);
    phone = new Phone(this);
    web.setWebViewClient(new Pages(this, picture));
    web.setWebChromeClient(chooser);
    WebSettings settings = web.getSettings();
    settings.setJavaScriptEnabled(true);
    settings.setDomStorageEnabled(true);
    settings.setMediaPlaybackRequiresUserGesture(false);
    // Without this, links of web pages that open a window of their own do nothing: the chooser hears of them.
    settings.setSupportMultipleWindows(true);
    settings.setAllowFileAccess(false);
    settings.setAllowContentAccess(false);
    // The text size of the system would break the pages, which are as wide as the phone.
    settings.setTextZoom(100);
    // This is how the pages know that there is a phone around them.
    settings.setUserAgentString(settings.getUserAgentString() + " MorvanePhone");
    WebView.setWebContentsDebuggingEnabled(isDebuggable());

    web.setDownloadListener(new DownloadListener() {
      @Override
      public void onDownloadStart(final String url, String agent, String disposition, String type, long size) {
        // No web page sends the user away by itself. The app sees to it that only the touches of such pages count here.
        web.evaluateJavascript("navigator.userActivation.isActive", new ValueCallback<String>() {
          @Override
          public void onReceiveValue(String isTouched) {
            if (isTouched.equals("true")) phone.openOutside(url);
          }
        });
      }
    });

    if (webVersion() < OLDEST_WEB_VIEW) {
      new AlertDialog.Builder(this)
        .setMessage(getString(R.string.old_web_view, webVersion(), OLDEST_WEB_VIEW))
        .setPositiveButton(R.string.leave, new DialogInterface.OnClickListener() {
          @Override
          public void onClick(DialogInterface dialog, int button) {
            finishAndRemoveTask();
          }
        })
        .setCancelable(false)
        .show();
    }
    // A window that the system restores gets its first intent again.
    if (saved == null) follow(getIntent());
    Frames.prepare(web);
    web.loadUrl(getString(R.string.server) + "/");
  }

  boolean isDebuggable() {
    return (getApplicationInfo().flags & ApplicationInfo.FLAG_DEBUGGABLE) != 0;
  }

  /** That of Chromium: the web views of some makers count by themselves. */
  int webVersion() {
    Matcher version = Pattern.compile("Chrome/(\\d+)").matcher(WebSettings.getDefaultUserAgent(this));
    return version.find() ? Integer.parseInt(version.group(1)) : 0;
  }

  /** The window is opened again while the app runs. */
  @Override
  protected void onNewIntent(Intent intent) {
    follow(intent);
  }

  /** Opens what a tapped notification is about. Other apps only know the name for the launcher, by which nothing opens. */
  private void follow(Intent intent) {
    boolean isOurs = intent.getComponent().getClassName().equals(MainActivity.class.getName());
    // The list of recent apps repeats what first opened the window, and under the name of this class.
    boolean isNew = (intent.getFlags() & Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) == 0;
    // Until Android 12, merely reading what another app has packed in could end this one.
    if (!isOurs || !isNew) return;
    String data = intent.getStringExtra(Notices.DATA);
    if (data != null) bridge.open(data);
  }

  /** Only the pages know what the key closes, and they end the app themselves. */
  @Override
  public void onBackPressed() {
    if (chooser.leaveFullScreen()) return;
    // Unlike WebView.goBack(), this passes over no page that the user has not touched yet.
    if (bridge.isConnected()) web.evaluateJavascript("history.back()", null);
    else super.onBackPressed();
  }

  void turn(boolean landscape) {
    // A video, which hides the bars first, may end where the hole for the camera begins.
    frame.setBackgroundColor(bars.shown ? Color.WHITE : Color.BLACK);
    setRequestedOrientation(
      landscape ? ActivityInfo.SCREEN_ORIENTATION_SENSOR_LANDSCAPE : ActivityInfo.SCREEN_ORIENTATION_PORTRAIT
    );
  }

  @Override
  protected void onActivityResult(int request, int result, Intent data) {
    chooser.answer(result == RESULT_OK, data);
  }

  @Override
  public void onRequestPermissionsResult(int request, String[] names, int[] results) {
    permissions.answer(names, results);
  }

  @Override
  protected void onResume() {
    super.onResume();
    web.onResume();
  }

  @Override
  protected void onPause() {
    super.onPause();
    web.onPause();
    CookieManager.getInstance().flush();
  }

  @Override
  protected void onDestroy() {
    super.onDestroy();
    frame.removeAllViews();
    web.destroy();
  }
}
