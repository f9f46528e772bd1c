package com.morvane.app;

import android.content.Intent;
import android.net.Uri;
import android.os.Message;
import android.view.WindowInsets;
import android.webkit.WebChromeClient;
import android.webkit.WebMessage;
import android.webkit.WebResourceRequest;
import android.webkit.WebResourceResponse;
import android.webkit.WebView;
import com.sun.net.httpserver.HttpExchange;
import com.sun.net.httpserver.HttpServer;
import java.io.IOException;
import java.io.InputStream;
import java.net.InetSocketAddress;
import java.net.URL;
import java.util.concurrent.Executors;
import org.json.JSONArray;

/** Runs the window of the app, and lets a test do by HTTP what the web view and the user do on a phone. */
public class Server {
  private static final byte[] DONE = new byte[0];
  private static final MainActivity activity = new MainActivity();
  private static Pages pages;

  public static void main(String[] arguments) throws IOException {
    URL.setURLStreamHandlerFactory(scheme -> scheme.equals("https") ? new Downloads() : null);
    activity.onCreate(null);
    pages = new Pages(activity, null);
    HttpServer server = HttpServer.create(new InetSocketAddress("127.0.0.1", 0), 0);
    server.setExecutor(Executors.newCachedThreadPool());
    server.createContext("/", exchange -> {
      try (exchange) {
        String body = new String(exchange.getRequestBody().readAllBytes(), "utf-8");
        byte[] answer = run(exchange, exchange.getRequestURI().getPath().substring(1), body);
        int status = answer == null ? 404 : answer.length == 0 ? 204 : 200;
        exchange.sendResponseHeaders(status, status == 200 ? answer.length : -1);
        if (status == 200) exchange.getResponseBody().write(answer);
      } catch (Exception error) {
        error.printStackTrace();
      }
    });
    server.start();
    System.out.println(server.getAddress().getPort());
    // The test holds its end open, and so can't leave this behind however it ends.
    while (System.in.read() >= 0);
    System.exit(0);
  }

  private static byte[] run(HttpExchange exchange, String name, String body) throws Exception {
    switch (name) {
      case "GET":
      case "POST":
        WebResourceResponse page = pages.shouldInterceptRequest(null, request(exchange, name, body));
        if (page == null) return null;
        exchange.getResponseHeaders().set("Content-Type", String.valueOf(Fake.of(page).get("type")));
        return ((InputStream) Fake.of(page).get("stream")).readAllBytes();
      case "open":
        return String.valueOf(pages.shouldOverrideUrlLoading(null, request(exchange, "GET", body))).getBytes();
      case "events":
        synchronized (Fake.events) {
          byte[] events = new JSONArray(Fake.events).toString().getBytes("utf-8");
          Fake.events.clear();
          return events;
        }
      case "message":
        synchronized (Fake.class) {
          Fake.port.onMessage(null, new WebMessage(body));
        }
        return DONE;
      case "back":
        activity.onBackPressed();
        return DONE;
      case "keyboard":
        WindowInsets insets = new WindowInsets();
        Fake.of(insets).put("bottom", Integer.valueOf(body));
        activity.bars.onApplyWindowInsets(activity.frame, insets);
        return DONE;
      case "deny":
        activity.onRequestPermissionsResult(0, new String[] { "" }, new int[] { -1 });
        return DONE;
      case "photograph":
        activity.chooser.onShowFileChooser(
          null, files -> Fake.tell("call", "photograph " + files), new WebChromeClient.FileChooserParams()
        );
        return DONE;
      case "download":
        Fake.isTouched = exchange.getRequestURI().getQuery() != null;
        Fake.downloads.onDownloadStart(body, null, null, null, 0);
        return DONE;
      case "window":
        Message answer = new Message();
        answer.obj = new WebView(activity).new WebViewTransport();
        boolean isTouched = exchange.getRequestURI().getQuery() != null;
        if (activity.chooser.onCreateWindow(null, false, isTouched, answer)) {
          Fake.client.shouldOverrideUrlLoading(null, request(exchange, "GET", body));
        }
        return DONE;
      case "start":
        String component = "class com.morvane.app" + exchange.getRequestURI().getQuery();
        activity.onNewIntent(new Intent(component) {
          @Override
          public String getStringExtra(String name) {
            throw new IllegalStateException("Until Android 12, what another app packs in may end whoever reads it");
          }
        });
        return DONE;
      case "tap":
        activity.onNewIntent(Fake.tap);
        return DONE;
      default:
        throw new IllegalArgumentException(name);
    }
  }

  private static WebResourceRequest request(HttpExchange exchange, String method, String url) {
    boolean isMain = exchange.getRequestURI().getQuery() != null;
    return new WebResourceRequest() {
      @Override
      public String getMethod() {
        return method;
      }

      @Override
      public Uri getUrl() {
        return Uri.parse(url);
      }

      @Override
      public boolean isForMainFrame() {
        return isMain;
      }

      @Override
      public boolean hasGesture() {
        return true;
      }
    };
  }
}
