package com.morvane.app;

import android.content.Context;
import android.content.Intent;
import android.content.pm.PackageInfo;
import android.content.pm.PackageManager;
import java.io.File;
import java.io.FileOutputStream;
import java.io.IOException;
import java.io.InputStream;
import java.io.OutputStream;
import java.net.URL;
import java.util.Arrays;
import javax.net.ssl.HttpsURLConnection;
import org.json.JSONException;
import org.json.JSONObject;

/** Brings a new version of the app onto the phone. */
class Download extends Thread {
  private final Context context;
  private final Notices notices;
  private final Bridge.Answer answer;
  private final String url;
  private final boolean notify;

  Download(Context context, Notices notices, JSONObject with, Bridge.Answer answer) throws JSONException {
    this.context = context;
    this.notices = notices;
    this.answer = answer;
    url = with.getString("url");
    notify = with.getBoolean("notify");
  }

  @Override
  public void run() {
    synchronized (Download.class) {
      File part = Files.at(context, "update.part");
      try {
        fetch(part);
        check(context, part);
        File file = Files.at(context, "update.apk");
        if (!part.renameTo(file)) throw new IOException("The package can't be stored");
        answer.give(file.getName());
      } catch (Exception error) {
        part.delete();
        answer.fail(error);
      } finally {
        if (notify) notices.showDownload(100);
      }
    }
  }

  private void fetch(File part) throws IOException {
    HttpsURLConnection connection = (HttpsURLConnection) new URL(url).openConnection();
    connection.setConnectTimeout(15000);
    connection.setReadTimeout(30000);
    try (InputStream from = connection.getInputStream(); OutputStream to = new FileOutputStream(part)) {
      long size = connection.getContentLengthLong();
      long done = 0;
      int shown = -1;
      byte[] piece = new byte[65536];
      for (int length; (length = from.read(piece)) >= 0; ) {
        to.write(piece, 0, length);
        done += length;
        int progress = size > 0 ? (int) (done * 99 / size) : 0;
        if (notify && progress > shown) notices.showDownload(shown = progress);
      }
      if (size >= 0 && done != size) throw new IOException("The download broke off");
    } finally {
      connection.disconnect();
    }
  }

  /** Fails unless the package bears the id and the key of this app. */
  private static void check(Context context, File file) throws Exception {
    PackageManager packages = context.getPackageManager();
    PackageInfo own = packages.getPackageInfo(context.getPackageName(), PackageManager.GET_SIGNATURES);
    PackageInfo next = packages.getPackageArchiveInfo(file.getPath(), PackageManager.GET_SIGNATURES);
    if (next == null || !next.packageName.equals(own.packageName) || !Arrays.equals(next.signatures, own.signatures)) {
      throw new SecurityException("No version of this app");
    }
  }

  /** Lets the system ask the user. */
  static void install(Context context, String path) throws Exception {
    check(context, Files.at(context, path));
    context.startActivity(new Intent(Intent.ACTION_VIEW)
      .setDataAndType(Files.address(path), "application/vnd.android.package-archive")
      .addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION));
  }
}
