package com.morvane.app;

import android.net.Uri;
import android.view.View;
import android.webkit.RenderProcessGoneDetail;
import android.webkit.WebResourceRequest;
import android.webkit.WebResourceResponse;
import android.webkit.WebView;
import android.webkit.WebViewClient;
import java.io.ByteArrayInputStream;
import java.io.IOException;
import java.util.Collections;
import java.util.HashMap;
import java.util.Map;

/**
 * Serves the pages out of the package, under the address of the server: whatever the package lacks, and every call,
 * goes to that server, which so needs to allow no other origin.
 */
class Pages extends WebViewClient {
  private static final Map<String, String> TYPES = new HashMap<>();

  static {
    TYPES.put("html", "text/html");
    TYPES.put("js", "text/javascript");
    TYPES.put("css", "text/css");
    TYPES.put("json", "application/json");
    TYPES.put("svg", "image/svg+xml");
    TYPES.put("png", "image/png");
    TYPES.put("gif", "image/gif");
    TYPES.put("woff2", "font/woff2");
    TYPES.put("mp3", "audio/mpeg");
  }

  private final MainActivity activity;
  private final View launchPicture;
  private final String server;

  Pages(MainActivity activity, View launchPicture) {
    this.activity = activity;
    this.launchPicture = launchPicture;
    server = activity.getString(R.string.server);
  }

  @Override
  public WebResourceResponse shouldInterceptRequest(WebView view, WebResourceRequest request) {
    Uri url = request.getUrl();
    if (request.isForMainFrame()) {
      // The form of a frame could still lead the window away.
      if (!isApp(url)) return nothing();
      activity.bridge.disconnect();
    }
    if (!request.getMethod().equals("GET") || !isServer(url)) return null;
    String name = url.getPath().equals("/") ? "index.html" : url.getPath().substring(1);
    if (name.equals("phone")) {
      activity.bridge.connect();
      return nothing();
    }
    try {
      String type = TYPES.get(name.substring(name.lastIndexOf('.') + 1));
      return new WebResourceResponse(type, "utf-8", activity.getAssets().open(name));
    } catch (IOException missing) {
      return null;
    }
  }

  private boolean isServer(Uri url) {
    return url.toString().startsWith(server + "/");
  }

  /** The app has one address. What else stands on its server belongs into frames. */
  private boolean isApp(Uri url) {
    return isServer(url) && url.getPath().equals("/");
  }

  /** The window stays as it is. */
  private static WebResourceResponse nothing() {
    return new WebResourceResponse(
      "text/plain", "utf-8", 204, "No Content", Collections.<String, String>emptyMap(), new ByteArrayInputStream(new byte[0])
    );
  }

  /** Uncovers the page once it shows the launch picture itself. */
  @Override
  public void onPageFinished(WebView view, String url) {
    view.postVisualStateCallback(0, new WebView.VisualStateCallback() {
      @Override
      public void onComplete(long request) {
        activity.frame.removeView(launchPicture);
      }
    });
  }

  /** Frames may show any web page, but the window shows only ours: the rest belongs to other apps. */
  @Override
  public boolean shouldOverrideUrlLoading(WebView view, WebResourceRequest request) {
    Uri url = request.getUrl();
    boolean isWeb = url.toString().matches("(?i)https?:.*");
    if (request.isForMainFrame() ? isApp(url) : isWeb) return false;
    // No page opens another app by itself.
    if (request.hasGesture()) activity.phone.openOutside(url.toString());
    return true;
  }

  /** Otherwise the system would end the whole app. */
  @Override
  public boolean onRenderProcessGone(WebView view, RenderProcessGoneDetail detail) {
    activity.recreate();
    return true;
  }
}
