package com.morvane.app;

import android.util.Base64;
import java.io.ByteArrayOutputStream;
import java.io.IOException;
import java.io.InputStream;
import java.net.URL;
import javax.net.ssl.HttpsURLConnection;
import org.json.JSONObject;

/** Loads a picture that the page shows, but may not read. */
class PictureLoad extends Thread {
  private static final int LARGEST = 30_000_000;

  private final String url;
  private final Bridge.Answer answer;

  PictureLoad(String url, Bridge.Answer answer) {
    this.url = url;
    this.answer = answer;
  }

  @Override
  public void run() {
    try {
      HttpsURLConnection connection = (HttpsURLConnection) new URL(url).openConnection();
      connection.setConnectTimeout(15000);
      connection.setReadTimeout(15000);
      try (InputStream from = connection.getInputStream()) {
        String type = connection.getContentType();
        if (type == null || !type.startsWith("image/")) throw new IOException("No picture: " + type);
        String base64 = Base64.encodeToString(readAll(from), Base64.NO_WRAP);
        answer.give(new JSONObject().put("type", type).put("base64", base64));
      } finally {
        connection.disconnect();
      }
    } catch (Exception error) {
      answer.fail(error);
    }
  }

  private static byte[] readAll(InputStream from) throws IOException {
    ByteArrayOutputStream bytes = new ByteArrayOutputStream();
    byte[] piece = new byte[65536];
    for (int length; (length = from.read(piece)) >= 0; ) {
      bytes.write(piece, 0, length);
      if (bytes.size() > LARGEST) throw new IOException("The picture is too large");
    }
    return bytes.toByteArray();
  }
}
