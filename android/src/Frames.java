package com.morvane.app;

import android.os.Build;
import android.util.Log;
import android.webkit.WebView;
import java.lang.reflect.InvocationHandler;
import java.lang.reflect.Method;

/**
 * Gives the web pages in the app `WEB_VTL`, by which they send it jumps. It passes them on to the window around the page, since
 * only there the app sees whose page speaks.
 */
class Frames {
  private static final String SCRIPT =
    "if (parent !== self) self.WEB_VTL = { postMessage: jump => parent.postMessage(String(jump), '*') }";

  /**
   * Runs the script at the start of each page. Web views can do so, but Android lets only its own support library ask for it:
   * this asks in the same way. Without an answer, pages still have `parent.postMessage`.
   */
  static void prepare(WebView web) {
    if (Build.VERSION.SDK_INT < 28) return;
    try {
      ClassLoader classes = WebView.getWebViewClassLoader();
      Class<?> library = Class.forName("org.chromium.support_lib_glue.SupportLibReflectionUtil", true, classes);
      Object factory = library.getMethod("createWebViewProviderFactory").invoke(null);
      Object view = ask(classes, factory, "WebViewProviderFactory", "createWebView", web);
      ask(classes, view, "WebViewProvider", "addDocumentStartJavaScript", SCRIPT, new String[] { "*" });
    } catch (Throwable error) {
      Log.w("Morvane", "Web pages get no WEB_VTL", error);
    }
  }

  private static Object ask(ClassLoader classes, Object handler, String type, String name, Object... with) throws Throwable {
    Class<?> methods = Class.forName("org.chromium.support_lib_boundary." + type + "BoundaryInterface", true, classes);
    Class<?>[] types = new Class<?>[with.length];
    for (int i = 0; i < with.length; i++) types[i] = with[i].getClass();
    Method method = methods.getMethod(name, types);
    return ((InvocationHandler) handler).invoke(null, method, with);
  }
}
