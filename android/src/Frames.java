package com.morvane.app;

import android.os.Build;
import android.util.Log;
import android.webkit.WebView;
import java.lang.reflect.InvocationHandler;
import java.lang.reflect.Method;

/**
 * Runs a script at the start of each page in a frame. It gives them `WEB_VTL`, by which they send the app jumps, and passes
 * those on to the window around the page, since only there the app sees whose page speaks.
 *
 * What its server shows has the origin of the app, and could read all that the app knows. The app takes that origin from the
 * frames that it opens itself. Where a page of others leads to the server, this lets no script run.
 */
class Frames {
  private static final String SCRIPT = "if (parent !== self) {"
    + "  self.WEB_VTL = { postMessage: jump => parent.postMessage(String(jump), '*') };"
    + "  if (origin === 'SERVER') {"
    + "    const silence = `<meta http-equiv=\"Content-Security-Policy\" content=\"script-src 'none'\">`;"
    + "    document.documentElement?.remove();"
    + "    document.append(new DOMParser().parseFromString(silence, 'text/html').documentElement);"
    + "  }"
    + "}";

  /** Web views can do so, but Android lets only its own support library ask for it: this asks in the same way. */
  static void prepare(WebView web) {
    try {
      ClassLoader classes = Build.VERSION.SDK_INT < 28 ? findClasses() : WebView.getWebViewClassLoader();
      Class<?> library = Class.forName("org.chromium.support_lib_glue.SupportLibReflectionUtil", true, classes);
      Object factory = library.getMethod("createWebViewProviderFactory").invoke(null);
      String script = SCRIPT.replace("SERVER", web.getContext().getString(R.string.server));
      Object view = ask(classes, factory, "WebViewProviderFactory", "createWebView", web);
      ask(classes, view, "WebViewProvider", "addDocumentStartJavaScript", script, new String[] { "*" });
    } catch (Throwable error) {
      Log.w("Morvane", "Web pages get no WEB_VTL", error);
    }
  }

  private static ClassLoader findClasses() throws Exception {
    Method factory = WebView.class.getDeclaredMethod("getFactory");
    factory.setAccessible(true);
    return factory.invoke(null).getClass().getClassLoader();
  }

  private static Object ask(ClassLoader classes, Object handler, String type, String name, Object... with) throws Throwable {
    Class<?> methods = Class.forName("org.chromium.support_lib_boundary." + type + "BoundaryInterface", true, classes);
    Class<?>[] types = new Class<?>[with.length];
    for (int i = 0; i < with.length; i++) types[i] = with[i].getClass();
    Method method = methods.getMethod(name, types);
    return ((InvocationHandler) handler).invoke(null, method, with);
  }
}
