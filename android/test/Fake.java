package com.morvane.app;

import android.app.*;
import android.content.*;
import android.content.pm.*;
import android.content.res.*;
import android.media.*;
import android.net.*;
import android.os.*;
import android.util.DisplayMetrics;
import android.view.*;
import android.webkit.*;
import java.io.ByteArrayOutputStream;
import java.io.File;
import java.io.FileInputStream;
import java.io.FileNotFoundException;
import java.lang.reflect.InvocationHandler;
import java.lang.reflect.Method;
import java.net.URI;
import java.nio.file.Files;
import java.nio.file.Path;
import java.util.*;
import java.util.function.Supplier;
import org.json.JSONObject;

/** Plays Android: every call to a class of `api.java` comes here. What matters to the pages becomes an event. */
public class Fake {
  static final List<JSONObject> events = new ArrayList<>();
  static WebMessagePort.WebMessageCallback port;
  static DownloadListener downloads;
  /** Whoever last wanted to know where a web view leads. */
  static WebViewClient client;
  /** Whether a finger has just touched a web page. */
  static boolean isTouched;
  /** What a tap on the last notification starts. */
  static Intent tap;

  private static final Signature OWN = new Signature();
  private static final Map<Object, Map<String, Object>> values = Collections.synchronizedMap(new IdentityHashMap<>());

  static class Address extends Uri {
    private final String text;

    Address(String text) {
      this.text = text;
    }

    @Override
    public String getPath() {
      return URI.create(text.replaceAll("[?#].*", "")).getPath();
    }

    @Override
    public String getLastPathSegment() {
      return getPath().replaceAll(".*/", "");
    }

    @Override
    public String toString() {
      return text;
    }
  }

  /** What an object has been given so far. */
  static Map<String, Object> of(Object object) {
    return values.computeIfAbsent(object, key -> Collections.synchronizedMap(new TreeMap<>()));
  }

  private static Object only(String name, Supplier<Object> make) {
    return of(Fake.class).computeIfAbsent(name, key -> make.get());
  }

  static void tell(String type, Object value) {
    synchronized (events) {
      events.add(new JSONObject(Map.of("type", type, "value", value)));
    }
  }

  private static PackageInfo info(String name, Signature signature) {
    PackageInfo info = new PackageInfo();
    info.packageName = name;
    info.signatures = new Signature[] { signature };
    return info;
  }

  private static String say(Object value) {
    if (value instanceof Object[]) return Arrays.stream((Object[]) value).map(Fake::say).toList().toString();
    return value instanceof Intent ? of(value).toString() : String.valueOf(value).replaceAll("@[0-9a-f]+", "");
  }

  public static Object call(String name, Object self, Object... with) {
    try {
      return answer(name, self, with);
    } catch (Throwable error) {
      return Fake.<RuntimeException>fail(error);
    }
  }

  @SuppressWarnings("unchecked")
  private static <T extends Throwable> Object fail(Throwable error) throws T {
    throw (T) error;
  }

  @SuppressWarnings("unchecked")
  private static Object answer(String name, Object self, Object[] with) throws Exception {
    switch (name) {
      case "Context.getString":
        return with[0].equals(R.string.server) ? System.getProperty("server") : "Morvane";
      case "Context.getAssets":
        return new AssetManager();
      case "AssetManager.open":
        return new FileInputStream(System.getProperty("pages") + "/" + with[0]);
      case "Context.getApplicationInfo":
        return new ApplicationInfo();
      case "Context.getContentResolver":
        return new ContentResolver();
      case "Context.getFilesDir":
      case "Context.getNoBackupFilesDir":
        return new File(System.getProperty("java.io.tmpdir"), "morvane");
      case "Context.getPackageManager":
        return new PackageManager();
      case "View.new":
        of(self).put("context", with[0]);
        return null;
      case "View.getContext":
        return of(self).get("context");
      case "Context.getResources":
        return new Resources();
      case "Resources.getSystem":
        return new Resources();
      case "Resources.getIdentifier":
        return 1;
      case "Resources.getInteger":
        return 4000;
      case "Settings.getInt":
        return 1000;
      case "Resources.getDisplayMetrics":
        return new DisplayMetrics();
      case "Context.getSystemService":
        if (with[0].equals("audio")) return only("audio", AudioManager::new);
        if (with[0].equals("clipboard")) return new ClipboardManager();
        return with[0].equals("vibrator") ? new Vibrator() : new NotificationManager();
      case "Activity.getIntent":
        return new Intent("main");
      case "Activity.getWindow":
        return new Window();
      case "Activity.startActivityForResult":
        if (say(with).contains("IMAGE_CAPTURE")) throw new SecurityException("The phone lets nobody take photos");
        return null;
      case "Activity.runOnUiThread":
        synchronized (Fake.class) {
          ((Runnable) with[0]).run();
        }
        return null;
      case "AudioManager.getStreamMaxVolume":
        return 15;
      case "ComponentName.getClassName":
        return of(self).get("class");
      case "WebChromeClient.isCaptureEnabled":
        return true;
      case "Intent.getComponent":
        ComponentName component = new ComponentName();
        String made = (String) of(self).get("Intent.new");
        of(component).put("class", made.replaceAll(".*class |]", ""));
        return component;
      case "Intent.getData":
      case "Intent.getClipData":
        return of(self).get(name);
      case "Intent.getStringExtra":
        return of(self).get(with[0]);
      case "Intent.parseUri":
        return new Intent((String) with[0]);
      case "Intent.getScheme":
        return ((String) of(self).get("Intent.new")).replaceAll("^\\[|:.*", "");
      case "Intent.putExtra":
        of(self).put((String) with[0], with[1]);
        return null;
      case "Context.getPackageName":
        return "com.morvane.app";
      case "PackageManager.getPackageInfo":
        return info("com.morvane.app", OWN);
      case "PackageManager.getPackageArchiveInfo":
        String apk = Files.readString(Path.of((String) with[0]));
        return apk.equals("broken") ? null : info(apk.replace(" forged", ""), apk.endsWith("forged") ? new Signature() : OWN);
      case "ContentResolver.insert":
        return new Address("content://album/" + of(with[1]).get("_display_name"));
      case "ContentResolver.openOutputStream":
        if (with[0].toString().endsWith("full")) throw new FileNotFoundException("No room");
        return new ByteArrayOutputStream() {
          @Override
          public void close() {
            tell("call", "saved " + this);
          }
        };
      case "ContentValues.put":
        of(self).put((String) with[0], with[1]);
        return null;
      case "Base64.encodeToString":
        return Base64.getEncoder().encodeToString((byte[]) with[0]);
      case "Base64.decode":
        return Base64.getDecoder().decode((String) with[0]);
      case "PendingIntent.getActivity":
        tap = (Intent) with[2];
        return null;
      case "Settings.getString":
        tell("call", name);
        return "id of the phone";
      case "Uri.parse":
        return new Address((String) with[0]);
      case "WebSettings.getDefaultUserAgent":
        return "Chrome/144.0.1";
      case "WindowInsets.getSystemWindowInsetBottom":
        return of(self).get("bottom");
      case "WebMessage.getData":
        return of(self).get("WebMessage.new");
      case "WebMessagePort.postMessage":
        tell("message", of(with[0]).get("WebMessage.new"));
        return null;
      case "WebMessagePort.setWebMessageCallback":
        port = (WebMessagePort.WebMessageCallback) with[0];
        return null;
      case "WebResourceResponse.new":
        of(self).put("type", with[0]);
        of(self).put("stream", with[with.length - 1]);
        return null;
      case "WebSettings.getUserAgentString":
        return "Chrome";
      case "WebView.createWebMessageChannel":
        return new WebMessagePort[] { new WebMessagePort(), new WebMessagePort() };
      case "SupportLibReflectionUtil.createWebViewProviderFactory":
        // Each answer takes the next question.
        return new InvocationHandler() {
          @Override
          public Object invoke(Object proxy, Method method, Object[] with) {
            if (method.getName().equals("addDocumentStartJavaScript")) tell("startScript", with[0]);
            return this;
          }
        };
      case "WebView.evaluateJavascript":
        if (with[1] == null) tell("script", with[0]);
        else ((ValueCallback<String>) with[1]).onReceiveValue(String.valueOf(isTouched));
        return null;
      case "WebView.getWebViewClassLoader":
        return Fake.class.getClassLoader();
      case "WebView.setDownloadListener":
        downloads = (DownloadListener) with[0];
        return null;
      case "WebView.setWebViewClient":
        client = (WebViewClient) with[0];
        return null;
      case "View.post":
        ((Runnable) with[0]).run();
        return true;
      case "WebView.getSettings":
        return new WebSettings();
      case "WebView.postWebMessage":
        tell("connect", with[1].toString());
        return null;
      case "Window.getAttributes":
        return only("attributes", WindowManager.LayoutParams::new);
      case "Window.getDecorView":
        return new View(null);
      default:
        if (name.equals("WebMessage.new")) of(self).put(name, with[0]);
        else if (self instanceof Intent) of(self).put(name, say(with));
        else tell("call", name + say(with));
        return null;
    }
  }
}
