package com.morvane.app;

import android.net.Uri;
import android.webkit.WebMessage;
import android.webkit.WebMessagePort;
import org.json.JSONException;
import org.json.JSONObject;

/**
 * The talk with the page, which `phone.ts` leads from its side. It runs over a message port that only the window itself
 * gets, since the frames in it show the pages of others.
 */
class Bridge extends WebMessagePort.WebMessageCallback {
  private final MainActivity activity;
  private WebMessagePort port;
  /** The data of a tapped notification that no page has heard of yet. */
  private String opened;

  Bridge(MainActivity activity) {
    this.activity = activity;
  }

  boolean isConnected() {
    return port != null;
  }

  /** The page asks for its port before it opens any frame: whoever asks later is a stranger. */
  void connect() {
    activity.runOnUiThread(new Runnable() {
      @Override
      public void run() {
        if (port != null) return;
        WebMessagePort[] ports = activity.web.createWebMessageChannel();
        port = ports[0];
        port.setWebMessageCallback(Bridge.this);
        Uri server = Uri.parse(activity.getString(R.string.server));
        activity.web.postWebMessage(new WebMessage("phone", new WebMessagePort[] { ports[1] }), server);
        tellOpened();
      }
    });
  }

  /** The page makes way for its next one. */
  void disconnect() {
    activity.runOnUiThread(new Runnable() {
      @Override
      public void run() {
        if (port != null) port.close();
        port = null;
      }
    });
  }

  /** The user has tapped a notification that carries this. */
  void open(String data) {
    opened = data;
    tellOpened();
  }

  private void tellOpened() {
    if (port == null || opened == null) return;
    send("event", "notification", "value", opened);
    opened = null;
  }

  @Override
  public void onMessage(WebMessagePort from, WebMessage message) {
    try {
      JSONObject call = new JSONObject(message.getData());
      Answer answer = new Answer(call.getInt("id"));
      try {
        Object value = activity.phone.run(call.getString("name"), call.getJSONObject("with"), answer);
        if (value != Phone.LATER) answer.give(value);
      } catch (Exception error) {
        answer.fail(error);
      }
    } catch (JSONException error) {
      throw new IllegalArgumentException(error);
    }
  }

  private void send(Object... message) {
    try {
      JSONObject json = new JSONObject();
      for (int i = 0; i < message.length; i += 2) json.put((String) message[i], message[i + 1]);
      port.postMessage(new WebMessage(json.toString()));
    } catch (JSONException error) {
      throw new IllegalArgumentException(error);
    }
  }

  /** What a call waits for. It may come from any thread, and nobody hears it when the page has gone. */
  class Answer {
    private final WebMessagePort asked = port;
    private final int id;

    Answer(int id) {
      this.id = id;
    }

    void give(Object value) {
      reply("value", value == null ? JSONObject.NULL : value);
    }

    void fail(Exception error) {
      reply("error", String.valueOf(error));
    }

    private void reply(final String name, final Object value) {
      activity.runOnUiThread(new Runnable() {
        @Override
        public void run() {
          if (port == asked) send("id", id, name, value);
        }
      });
    }
  }
}
