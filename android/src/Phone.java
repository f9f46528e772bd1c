package com.morvane.app;

import android.app.NotificationManager;
import android.content.ActivityNotFoundException;
import android.content.ClipData;
import android.content.ClipboardManager;
import android.content.ContentResolver;
import android.content.ContentValues;
import android.content.Context;
import android.content.Intent;
import android.content.res.Resources;
import android.media.AudioManager;
import android.net.Uri;
import android.os.Build;
import android.os.VibrationEffect;
import android.os.Vibrator;
import android.provider.MediaStore;
import android.provider.Settings;
import android.util.Base64;
import android.view.View;
import android.view.WindowManager;
import java.io.OutputStream;
import java.net.URISyntaxException;
import org.json.JSONObject;

/** What the pages can ask of the phone: `phone.ts` says how. */
class Phone {
  /** Stands for an answer that comes by itself. */
  static final Object LATER = new Object();

  private static final View.OnLongClickListener HOLD = new View.OnLongClickListener() {
    @Override
    public boolean onLongClick(View view) {
      return true;
    }
  };

  private final MainActivity activity;
  private final Notices notices;

  Phone(MainActivity activity) {
    this.activity = activity;
    notices = new Notices(activity);
  }

  Object run(String name, JSONObject with, Bridge.Answer answer) throws Exception {
    AudioManager audio = (AudioManager) service(Context.AUDIO_SERVICE);
    int loudest = audio.getStreamMaxVolume(AudioManager.STREAM_MUSIC);
    switch (name) {
      case "about":
        return about();
      case "getBuild":
        return activity.getPackageManager().getPackageInfo(activity.getPackageName(), 0).versionCode;
      case "kept":
      case "keep":
        Kept.DISK.execute(new Kept(activity, with, answer));
        return LATER;
      case "vibrate":
        ((Vibrator) service(Context.VIBRATOR_SERVICE)).vibrate(VibrationEffect.createOneShot(with.getLong("time"), -1));
        return null;
      case "keepOn":
        if (with.getBoolean("on")) activity.getWindow().addFlags(WindowManager.LayoutParams.FLAG_KEEP_SCREEN_ON);
        else activity.getWindow().clearFlags(WindowManager.LayoutParams.FLAG_KEEP_SCREEN_ON);
        return null;
      case "turn":
        activity.turn(with.getBoolean("landscape"));
        return null;
      case "showBars":
        activity.bars.show(with.getBoolean("shown"));
        return null;
      case "setBarOverDark":
        activity.bars.setOverDark(with.getBoolean("dark"));
        return null;
      case "holdPresses":
        // Otherwise the web view answers with a menu or a selection.
        activity.web.setOnLongClickListener(with.getBoolean("on") ? HOLD : null);
        return null;
      case "getLevels":
        return new JSONObject()
          .put("brightness", brightness())
          .put("volume", (double) audio.getStreamVolume(AudioManager.STREAM_MUSIC) / loudest);
      case "setBrightness":
        WindowManager.LayoutParams window = activity.getWindow().getAttributes();
        window.screenBrightness = (float) with.getDouble("level");
        activity.getWindow().setAttributes(window);
        return null;
      case "setVolume":
        audio.setStreamVolume(AudioManager.STREAM_MUSIC, (int) Math.round(with.getDouble("level") * loudest), 0);
        return null;
      case "copy":
        ((ClipboardManager) service(Context.CLIPBOARD_SERVICE))
          .setPrimaryClip(ClipData.newPlainText("", with.getString("text")));
        return null;
      case "share":
        Intent text = new Intent(Intent.ACTION_SEND).putExtra(Intent.EXTRA_TEXT, with.getString("text"));
        return start(Intent.createChooser(text.setType("text/plain"), null));
      case "loadPicture":
        new PictureLoad(with.getString("url"), answer).start();
        return LATER;
      case "savePicture":
        savePicture(with.getString("name"), with.getString("type"), with.getString("base64"));
        return null;
      case "open":
        return openOutside(with.getString("url"));
      case "openSettings":
        Uri app = Uri.parse("package:" + activity.getPackageName());
        return start(new Intent(Settings.ACTION_APPLICATION_DETAILS_SETTINGS, app));
      case "permit":
        activity.permissions.ask(with.getString("permission"), answer);
        return LATER;
      case "mayNotify":
        return ((NotificationManager) service(Context.NOTIFICATION_SERVICE)).areNotificationsEnabled();
      case "addChannel":
        notices.addChannel(with);
        return null;
      case "notify":
        notices.show(with);
        return null;
      case "download":
        new Download(activity, notices, with, answer).start();
        return LATER;
      case "install":
        Download.install(activity, with.getString("path"));
        return null;
      case "remove":
        return Files.at(activity, with.getString("path")).delete();
      case "exit":
        activity.finishAndRemoveTask();
        return null;
      default:
        throw new IllegalArgumentException(name);
    }
  }

  private Object service(String name) {
    return activity.getSystemService(name);
  }

  private JSONObject about() throws Exception {
    return new JSONObject()
      .put("id", Settings.Secure.getString(activity.getContentResolver(), Settings.Secure.ANDROID_ID))
      .put("model", Build.MODEL)
      .put("release", Build.VERSION.RELEASE)
      .put("isHarmony", isHarmony())
      .put("fingerprint", Build.FINGERPRINT);
  }

  /** This system calls itself Android, too. */
  private static boolean isHarmony() {
    try {
      Class<?> system = Class.forName("com.huawei.system.BuildEx");
      return "harmony".equals(system.getMethod("getOsBrand").invoke(null));
    } catch (ReflectiveOperationException other) {
      return false;
    }
  }

  /** From 0 to 1: that of the window, or else that of the system. */
  private double brightness() throws Exception {
    float own = activity.getWindow().getAttributes().screenBrightness;
    if (own >= 0) return own;
    // On most phones it goes up to 255. Those with finer steps tell only here how far.
    Resources system = Resources.getSystem();
    int most = system.getIdentifier("config_screenBrightnessSettingMaximum", "integer", "android");
    double level = Settings.System.getInt(activity.getContentResolver(), Settings.System.SCREEN_BRIGHTNESS);
    return Math.min(1, level / (most == 0 ? 255 : system.getInteger(most)));
  }

  private void savePicture(String name, String type, String base64) throws Exception {
    ContentValues picture = new ContentValues();
    picture.put("_display_name", name);
    picture.put("mime_type", type);
    ContentResolver album = activity.getContentResolver();
    Uri place = album.insert(MediaStore.Images.Media.EXTERNAL_CONTENT_URI, picture);
    try (OutputStream file = album.openOutputStream(place)) {
      file.write(Base64.decode(base64, Base64.DEFAULT));
    } catch (Exception error) {
      // Else an empty picture would stay there.
      album.delete(place, null, null);
      throw error;
    }
  }

  /** Tells whether there is an app for the address: that of a web page, or one that another app has made up. */
  boolean openOutside(String url) {
    try {
      Intent intent = Intent.parseUri(url, Intent.URI_INTENT_SCHEME);
      // What lies on the phone is not for pages to show around.
      String scheme = intent.getScheme();
      if ("file".equalsIgnoreCase(scheme) || "content".equalsIgnoreCase(scheme)) return false;
      // Pages may open what is meant for them, and nothing else.
      intent.addCategory(Intent.CATEGORY_BROWSABLE);
      intent.setComponent(null);
      intent.setSelector(null);
      return start(intent);
    } catch (URISyntaxException error) {
      return false;
    }
  }

  private boolean start(Intent intent) {
    try {
      activity.startActivity(intent);
      return true;
    } catch (ActivityNotFoundException | SecurityException error) {
      return false;
    }
  }
}
