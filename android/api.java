// The part of Android that the app uses, for the compiler alone: nothing of it goes into the package. Types, names and
// constants must be those of Android's own reference. The build makes a file of each class. What lies in "org.chromium" belongs
// to the web view, where the app finds it by name: only the test needs it here.

package android.app;
public class Activity extends Context {
  public static final int RESULT_OK = -1;
  public native void finishAndRemoveTask();
  public native Intent getIntent();
  public native Window getWindow();
  protected native void onActivityResult(int request, int result, Intent data);
  public native void onBackPressed();
  protected native void onCreate(Bundle saved);
  protected native void onDestroy();
  protected native void onNewIntent(Intent intent);
  protected native void onPause();
  public native void onRequestPermissionsResult(int request, String[] permissions, int[] results);
  protected native void onResume();
  public native void recreate();
  public final native void requestPermissions(String[] permissions, int request);
  public final native void runOnUiThread(Runnable action);
  public native void setContentView(View view);
  public native void setRequestedOrientation(int orientation);
  public native boolean shouldShowRequestPermissionRationale(String permission);
  public native void startActivityForResult(Intent intent, int request);
}
public class AlertDialog {
  public static class Builder {
    public Builder(Context context) {}
    public native Builder setCancelable(boolean on);
    public native Builder setMessage(CharSequence text);
      public native Builder setPositiveButton(int text, DialogInterface.OnClickListener listener);
    public native AlertDialog show();
  }
}
public class Notification {
  public static class Builder {
    public Builder(Context context, String channel) {}
    public native Notification build();
    public native Builder setAutoCancel(boolean on);
    public native Builder setContentIntent(PendingIntent intent);
    public native Builder setContentText(CharSequence text);
    public native Builder setContentTitle(CharSequence title);
    public native Builder setOngoing(boolean on);
    public native Builder setProgress(int max, int progress, boolean unknown);
    public native Builder setSmallIcon(int icon);
  }
}
public class NotificationChannel {
  public NotificationChannel(String id, CharSequence name, int importance) {}
  public native void setDescription(String description);
}
public class NotificationManager {
  public static final int IMPORTANCE_LOW = 2;
  public native boolean areNotificationsEnabled();
  public native void cancel(int id);
  public native void createNotificationChannel(NotificationChannel channel);
  public native void notify(int id, Notification notification);
}
public class PendingIntent {
  public static final int FLAG_IMMUTABLE = 0x04000000;
  public static final int FLAG_UPDATE_CURRENT = 0x08000000;
  public static native PendingIntent getActivity(Context context, int request, Intent intent, int flags);
}

package android.content;
public class ActivityNotFoundException extends RuntimeException {}
public class ClipData {
  public static native ClipData newPlainText(CharSequence label, CharSequence text);
  public native Item getItemAt(int index);
  public native int getItemCount();
  public static class Item { public native Uri getUri(); }
}
public class ClipboardManager { public native void setPrimaryClip(ClipData clip); }
public class ComponentName { public native String getClassName(); }
public abstract class ContentProvider {
  public final native Context getContext();
  public abstract boolean onCreate();
  public abstract int delete(Uri address, String where, String[] arguments);
  public abstract String getType(Uri address);
  public abstract Uri insert(Uri address, ContentValues values);
  public native ParcelFileDescriptor openFile(Uri address, String mode) throws FileNotFoundException;
  public abstract Cursor query(Uri address, String[] columns, String where, String[] arguments, String order);
  public abstract int update(Uri address, ContentValues values, String where, String[] arguments);
}
public class ContentResolver {
  public final native int delete(Uri address, String where, String[] arguments);
  public final native Uri insert(Uri address, ContentValues values);
  public final native OutputStream openOutputStream(Uri address) throws FileNotFoundException;
}
public class ContentValues { public native void put(String key, String value); }
public abstract class Context {
  public static final String AUDIO_SERVICE = "audio";
  public static final String CLIPBOARD_SERVICE = "clipboard";
  public static final String NOTIFICATION_SERVICE = "notification";
  public static final String VIBRATOR_SERVICE = "vibrator";
  public native ApplicationInfo getApplicationInfo();
  public native AssetManager getAssets();
  public native ContentResolver getContentResolver();
  public native File getFilesDir();
  public native File getNoBackupFilesDir();
  public native PackageManager getPackageManager();
  public native String getPackageName();
  public native Resources getResources();
  public final native String getString(int id);
  public final native String getString(int id, Object... with);
  public native Object getSystemService(String name);
  public native void startActivity(Intent intent);
}
public interface DialogInterface {
  interface OnClickListener { void onClick(DialogInterface dialog, int button); }
}
public class Intent {
  public static final String ACTION_SEND = "android.intent.action.SEND";
  public static final String ACTION_VIEW = "android.intent.action.VIEW";
  public static final String CATEGORY_BROWSABLE = "android.intent.category.BROWSABLE";
  public static final String EXTRA_ALLOW_MULTIPLE = "android.intent.extra.ALLOW_MULTIPLE";
  public static final String EXTRA_TEXT = "android.intent.extra.TEXT";
  public static final int FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY = 0x00100000;
  public static final int FLAG_GRANT_READ_URI_PERMISSION = 1;
  public static final int URI_INTENT_SCHEME = 1;
  public Intent(String action) {}
  public Intent(String action, Uri data) {}
  public Intent(Context context, Class<?> component) {}
  public static native Intent createChooser(Intent target, CharSequence title);
  public static native Intent parseUri(String uri, int flags) throws URISyntaxException;
  public native Intent addCategory(String category);
  public native Intent addFlags(int flags);
  public native ClipData getClipData();
  public native ComponentName getComponent();
  public native Uri getData();
  public native int getFlags();
  public native String getScheme();
  public native String getStringExtra(String name);
  public native Intent putExtra(String name, boolean value);
  public native Intent putExtra(String name, Parcelable value);
  public native Intent putExtra(String name, String value);
  public native Intent setComponent(ComponentName component);
  public native Intent setDataAndType(Uri data, String type);
  public native void setSelector(Intent selector);
  public native Intent setType(String type);
}

package android.content.pm;
public class ActivityInfo {
  public static final int SCREEN_ORIENTATION_PORTRAIT = 1;
  public static final int SCREEN_ORIENTATION_SENSOR_LANDSCAPE = 6;
}
public class ApplicationInfo {
  public static final int FLAG_DEBUGGABLE = 2;
  public int flags;
}
public class PackageInfo {
  public String packageName;
  public Signature[] signatures;
  public int versionCode;
}
public abstract class PackageManager {
  public static final int GET_SIGNATURES = 0x40;
  public static final int PERMISSION_GRANTED = 0;
  public native PackageInfo getPackageArchiveInfo(String path, int flags);
  public abstract PackageInfo getPackageInfo(String name, int flags) throws NameNotFoundException;
  public static class NameNotFoundException extends Exception {}
}
public class Signature {}

package android.content.res;
public final class AssetManager { public native InputStream open(String name) throws IOException; }
public class Resources {
  public static native Resources getSystem();
  public native DisplayMetrics getDisplayMetrics();
  public native int getIdentifier(String name, String type, String packageName);
  public native int getInteger(int id);
}

package android.database;
public interface Cursor {}
public class MatrixCursor implements Cursor {
  public MatrixCursor(String[] columns) {}
  public native void addRow(Object[] values);
}

package android.graphics;
public final class Bitmap {
  public static native Bitmap createBitmap(int width, int height, Config config);
  public enum Config { ARGB_8888 }
}
public class BitmapFactory { public static native Bitmap decodeStream(InputStream stream); }
public class Color {
  public static final int BLACK = 0xFF000000;
  public static final int WHITE = 0xFFFFFFFF;
}
public final class Insets { public static final Insets NONE = null; }

package android.media;
public class AudioManager {
  public static final int STREAM_MUSIC = 3;
  public native int getStreamMaxVolume(int stream);
  public native int getStreamVolume(int stream);
  public native void setStreamVolume(int stream, int volume, int flags);
}

package android.net;
public abstract class Uri implements Parcelable {
  public abstract String getLastPathSegment();
  public abstract String getPath();
  public static native Uri parse(String text);
}

package android.os;
public class Build {
  public static final String FINGERPRINT = null;
  public static final String MODEL = null;
  public static class VERSION {
    public static final String RELEASE = null;
    public static final int SDK_INT = Integer.parseInt("26");
  }
}
public final class Bundle {}
public class Message {
  public Object obj;
  public native void sendToTarget();
}
public class ParcelFileDescriptor {
  public static native ParcelFileDescriptor open(File file, int mode) throws FileNotFoundException;
  public static native int parseMode(String mode);
}
public interface Parcelable {}
public abstract class VibrationEffect { public static native VibrationEffect createOneShot(long time, int strength); }
public abstract class Vibrator { public native void vibrate(VibrationEffect effect); }

package android.provider;
public final class MediaStore {
  public static final String ACTION_IMAGE_CAPTURE = "android.media.action.IMAGE_CAPTURE";
  public static final String EXTRA_OUTPUT = "output";
  public static final class Images {
    public static final class Media { public static final Uri EXTERNAL_CONTENT_URI = null; }
  }
}
public final class Settings {
  public static final String ACTION_APPLICATION_DETAILS_SETTINGS = "android.settings.APPLICATION_DETAILS_SETTINGS";
  public static final class Secure {
    public static final String ANDROID_ID = "android_id";
    public static native String getString(ContentResolver resolver, String name);
  }
  public static class SettingNotFoundException extends Exception {}
  public static final class System {
    public static final String SCREEN_BRIGHTNESS = "screen_brightness";
    public static native int getInt(ContentResolver resolver, String name) throws SettingNotFoundException;
  }
}

package android.util;
public class Base64 {
  public static final int DEFAULT = 0;
  public static final int NO_WRAP = 2;
  public static native byte[] decode(String text, int flags);
  public static native String encodeToString(byte[] bytes, int flags);
}
public class DisplayMetrics { public float density; }
public class Log { public static native int w(String tag, String message, Throwable error); }

package android.view;
public class View {
  public View(Context context) {}
  public final native Context getContext();
  public static final int SYSTEM_UI_FLAG_FULLSCREEN = 0x4;
  public static final int SYSTEM_UI_FLAG_HIDE_NAVIGATION = 0x2;
  public static final int SYSTEM_UI_FLAG_IMMERSIVE_STICKY = 0x1000;
  public static final int SYSTEM_UI_FLAG_LAYOUT_FULLSCREEN = 0x400;
  public static final int SYSTEM_UI_FLAG_LAYOUT_HIDE_NAVIGATION = 0x200;
  public static final int SYSTEM_UI_FLAG_LIGHT_NAVIGATION_BAR = 0x10;
  public static final int SYSTEM_UI_FLAG_LIGHT_STATUS_BAR = 0x2000;
  public native boolean post(Runnable action);
  public native void setBackgroundColor(int color);
  public native void setOnApplyWindowInsetsListener(OnApplyWindowInsetsListener listener);
  public native void setOnLongClickListener(OnLongClickListener listener);
  public native void setPadding(int left, int top, int right, int bottom);
  public native void setSystemUiVisibility(int flags);
  public interface OnLongClickListener { boolean onLongClick(View view); }
  public interface OnApplyWindowInsetsListener { WindowInsets onApplyWindowInsets(View view, WindowInsets insets); }
}
public abstract class ViewGroup extends View {
  public ViewGroup(Context context) { super(context); }
  public native void addView(View view);
  public native void addView(View view, LayoutParams place);
  public native void removeAllViews();
  public native void removeView(View view);
  public static class LayoutParams {
    public static final int MATCH_PARENT = -1;
  }
  public static class MarginLayoutParams extends LayoutParams {}
}
public abstract class Window {
  public native void addFlags(int flags);
  public native void clearFlags(int flags);
  public final native WindowManager.LayoutParams getAttributes();
  public abstract View getDecorView();
  public native void setAttributes(WindowManager.LayoutParams attributes);
}
public final class WindowInsets {
  public native WindowInsets consumeSystemWindowInsets();
  public native int getSystemWindowInsetBottom();
  public native int getSystemWindowInsetLeft();
  public native int getSystemWindowInsetRight();
  public native int getSystemWindowInsetTop();
  public native int getStableInsetBottom();
  public native WindowInsets replaceSystemWindowInsets(int left, int top, int right, int bottom);
  public static final class Builder {
    public Builder(WindowInsets insets) {}
    public native WindowInsets build();
    public native Builder setInsets(int types, Insets insets);
  }
  public static final class Type {
    public static native int ime();
    public static native int navigationBars();
  }
}
public interface WindowManager {
  class LayoutParams {
    public static final int FLAG_KEEP_SCREEN_ON = 0x80;
    public float screenBrightness;
  }
}

package android.webkit;
public class ConsoleMessage {}
public abstract class CookieManager {
  public abstract void flush();
  public static native CookieManager getInstance();
}
public abstract class RenderProcessGoneDetail {}
public interface ValueCallback<T> { void onReceiveValue(T value); }
public class WebChromeClient {
  public native Bitmap getDefaultVideoPoster();
  public native boolean onConsoleMessage(ConsoleMessage message);
  public native boolean onCreateWindow(WebView view, boolean isDialog, boolean isTouched, Message answer);
  public native void onHideCustomView();
  public native void onShowCustomView(View view, CustomViewCallback callback);
  public native boolean onShowFileChooser(WebView view, ValueCallback<Uri[]> callback, FileChooserParams params);
  public interface CustomViewCallback { void onCustomViewHidden(); }
  public abstract static class FileChooserParams {
    public static final int MODE_OPEN_MULTIPLE = 1;
    public abstract Intent createIntent();
    public abstract int getMode();
    public abstract boolean isCaptureEnabled();
  }
}
public class WebMessage {
  public WebMessage(String data) {}
  public WebMessage(String data, WebMessagePort[] ports) {}
  public native String getData();
}
public abstract class WebMessagePort {
  public abstract void close();
  public abstract void postMessage(WebMessage message);
  public abstract void setWebMessageCallback(WebMessageCallback callback);
  public abstract static class WebMessageCallback {
    public native void onMessage(WebMessagePort port, WebMessage message);
  }
}
public interface DownloadListener { void onDownloadStart(String url, String agent, String disposition, String type, long size); }
public interface WebResourceRequest {
  String getMethod();
  Uri getUrl();
  boolean hasGesture();
  boolean isForMainFrame();
}
public class WebResourceResponse {
  public WebResourceResponse(String type, String encoding, InputStream data) {}
  public WebResourceResponse(String type, String encoding, int status, String reason, Map<String, String> headers, InputStream data) {}
}
public abstract class WebSettings {
  public static native String getDefaultUserAgent(Context context);
  public abstract String getUserAgentString();
  public abstract void setAllowContentAccess(boolean on);
  public abstract void setAllowFileAccess(boolean on);
  public abstract void setDomStorageEnabled(boolean on);
  public abstract void setJavaScriptEnabled(boolean on);
  public abstract void setMediaPlaybackRequiresUserGesture(boolean on);
  public abstract void setSupportMultipleWindows(boolean on);
  public abstract void setTextZoom(int percent);
  public abstract void setUserAgentString(String name);
}
public class WebView extends ViewGroup {
  public WebView(Context context) { super(context); }
  public native WebMessagePort[] createWebMessageChannel();
  public native void destroy();
  public native void evaluateJavascript(String script, ValueCallback<String> callback);
  public native WebSettings getSettings();
  public static native ClassLoader getWebViewClassLoader();
  public native void loadUrl(String url);
  public native void onPause();
  public native void onResume();
  public native void postVisualStateCallback(long request, VisualStateCallback callback);
  public native void postWebMessage(WebMessage message, Uri origin);
  public native void setDownloadListener(DownloadListener listener);
  public native void setWebChromeClient(WebChromeClient client);
  public static native void setWebContentsDebuggingEnabled(boolean on);
  public native void setWebViewClient(WebViewClient client);
  public class WebViewTransport { public native void setWebView(WebView web); }
  public abstract static class VisualStateCallback { public abstract void onComplete(long request); }
}
public class WebViewClient {
  public native void onPageFinished(WebView view, String url);
  public native boolean onRenderProcessGone(WebView view, RenderProcessGoneDetail detail);
  public native WebResourceResponse shouldInterceptRequest(WebView view, WebResourceRequest request);
  public native boolean shouldOverrideUrlLoading(WebView view, WebResourceRequest request);
}

package android.widget;
public class FrameLayout extends ViewGroup { public FrameLayout(Context context) { super(context); } }
public class ImageView extends View {
  public ImageView(Context context) { super(context); }
  public native void setImageBitmap(Bitmap picture);
  public native void setScaleType(ScaleType type);
  public enum ScaleType { CENTER_CROP }
}
public class LinearLayout extends ViewGroup {
  public static final int VERTICAL = 1;
  public LinearLayout(Context context) { super(context); }
  public native void setOrientation(int orientation);
  public static class LayoutParams extends MarginLayoutParams {
    public LayoutParams(int width, int height) {}
    public LayoutParams(int width, int height, float weight) {}
  }
}

package org.chromium.support_lib_boundary;
public interface WebViewProviderBoundaryInterface {
  java.lang.reflect.InvocationHandler addDocumentStartJavaScript(String script, String[] origins);
}
public interface WebViewProviderFactoryBoundaryInterface {
  java.lang.reflect.InvocationHandler createWebView(WebView web);
}

package org.chromium.support_lib_glue;
public class SupportLibReflectionUtil {
  public static native java.lang.reflect.InvocationHandler createWebViewProviderFactory();
}

package org.json;
public class JSONException extends Exception {}
public class JSONObject {
  public static final Object NULL = null;
  public JSONObject() {}
  public JSONObject(String json) throws JSONException {}
  public native boolean getBoolean(String name) throws JSONException;
  public native double getDouble(String name) throws JSONException;
  public native int getInt(String name) throws JSONException;
  public native JSONObject getJSONObject(String name) throws JSONException;
  public native long getLong(String name) throws JSONException;
  public native String getString(String name) throws JSONException;
  public native boolean has(String name);
  public native boolean isNull(String name);
  public native JSONObject put(String name, Object value) throws JSONException;
}
