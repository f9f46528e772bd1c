package com.morvane.app;

import android.app.Notification;
import android.app.NotificationChannel;
import android.app.NotificationManager;
import android.app.PendingIntent;
import android.content.Context;
import android.content.Intent;
import org.json.JSONException;
import org.json.JSONObject;

/** The notifications of the app. The push service of a phone's maker would show its messages here, too. */
class Notices {
  /** Under this name, the tap on a notification brings its data. */
  static final String DATA = "notification";
  private static final String DOWNLOADS = "downloads";
  private static final int DOWNLOAD = -1;

  private final Context context;
  private final NotificationManager manager;
  /** Above those of the last run, whose notifications may still be there. */
  private int last = (int) (System.currentTimeMillis() / 1000);

  Notices(Context context) {
    this.context = context;
    manager = (NotificationManager) context.getSystemService(Context.NOTIFICATION_SERVICE);
    // When the app ended during a download, this has stayed.
    manager.cancel(DOWNLOAD);
  }

  void addChannel(JSONObject with) throws JSONException {
    String name = with.getString("name");
    NotificationChannel channel = new NotificationChannel(with.getString("id"), name, with.getInt("importance"));
    channel.setDescription(with.getString("description"));
    manager.createNotificationChannel(channel);
  }

  void show(JSONObject with) throws JSONException {
    // The request code keeps the taps of several notifications apart.
    int id = ++last;
    Intent open = new Intent(context, MainActivity.class).putExtra(DATA, with.getString("data"));
    int flags = PendingIntent.FLAG_UPDATE_CURRENT | PendingIntent.FLAG_IMMUTABLE;
    manager.notify(id, notice(with.getString("channel"), with.getString("title"))
      .setContentText(with.getString("body"))
      .setContentIntent(PendingIntent.getActivity(context, id, open, flags))
      .setAutoCancel(true)
      .build());
  }

  /** In percent; a hundred takes the notification away. */
  void showDownload(int progress) {
    if (progress == 100) {
      manager.cancel(DOWNLOAD);
      return;
    }
    String title = context.getString(R.string.downloading);
    manager.createNotificationChannel(new NotificationChannel(DOWNLOADS, title, NotificationManager.IMPORTANCE_LOW));
    manager.notify(DOWNLOAD, notice(DOWNLOADS, title).setProgress(100, progress, false).setOngoing(true).build());
  }

  private Notification.Builder notice(String channel, String title) {
    return new Notification.Builder(context, channel).setSmallIcon(R.drawable.notice).setContentTitle(title);
  }
}
