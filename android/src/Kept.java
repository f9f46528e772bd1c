package com.morvane.app;

import android.content.Context;
import java.io.File;
import java.io.FileOutputStream;
import java.io.IOException;
import java.nio.file.Files;
import java.util.concurrent.Executor;
import java.util.concurrent.Executors;
import org.json.JSONException;
import org.json.JSONObject;

/**
 * Reads what the pages keep, or writes a value of it. The web view would write it to disk only after seconds, when the system
 * may long have ended the app.
 */
class Kept implements Runnable {
  /** One after the other, also when the window is made anew. Whoever draws doesn't wait for the disk. */
  static final Executor DISK = Executors.newSingleThreadExecutor();

  private final File home;
  private final JSONObject with;
  private final Bridge.Answer answer;

  Kept(Context context, JSONObject with, Bridge.Answer answer) {
    // The login is among it: neither a backup nor the move to another phone takes along what lies here.
    home = context.getNoBackupFilesDir();
    this.with = with;
    this.answer = answer;
  }

  @Override
  public void run() {
    try {
      File folder = new File(home, "kept");
      folder.mkdirs();
      answer.give(with.has("name") ? write(new File(folder, new File(with.getString("name")).getName())) : read(folder));
    } catch (Exception error) {
      answer.fail(error);
    }
  }

  private static JSONObject read(File folder) throws IOException, JSONException {
    JSONObject values = new JSONObject();
    for (File file : folder.listFiles()) values.put(file.getName(), new String(Files.readAllBytes(file.toPath()), "utf-8"));
    return values;
  }

  /** Whenever the app ends, the file holds the old value or the new one. */
  private Object write(File file) throws IOException, JSONException {
    if (with.isNull("text")) {
      file.delete();
      return null;
    }
    File next = new File(home, "next");
    try (FileOutputStream to = new FileOutputStream(next)) {
      to.write(with.getString("text").getBytes("utf-8"));
      to.getFD().sync();
    }
    if (!next.renameTo(file)) throw new IOException("The value can't be stored");
    return null;
  }
}
