import { atMost } from '../core/wait';
import { fetchAhead } from './loadScript';
import { followNotifications, phone } from './phone';
import { settings } from './settings';

/** A notification. The data that it carries for the app is a JSON text. */
export interface PushMessage {
  title?: string;
  body?: string;
  extraMap?: unknown;
}

/** How the phone files the notifications of the app. */
interface PushChannel {
  id: string;
  name: string;
  importance: number;
  description: string;
}

interface PushListeners {
  onMessage(message: PushMessage): void;
  onNotification(message: PushMessage): void;
  /** Also told of the notification that started the app. */
  onNotificationOpened(message: PushMessage): void;
}

/** The phone's push service. A browser is sent notifications by the local back end alone. */
export const push = {
  async requestPermission() {
    // A browser's question may stay unanswered for ever, so nobody waits for it. That of a phone covers the app.
    if (phone) await atMost(60_000, phone.permit({ permission: 'notifications' }));
    else if (settings.local && globalThis.Notification?.permission === 'default') void Notification.requestPermission();
  },

  /** Sets the service up, the phone makers' own ones included. */
  async start(channel: PushChannel, { onNotification, onNotificationOpened }: PushListeners) {
    if (phone) {
      await phone.addChannel({ ...channel });
      followNotifications(extraMap => onNotificationOpened({ extraMap }));
    }
    if (!settings.local) return;
    const extraMap = takeStartData();
    if (extraMap) onNotificationOpened({ extraMap });
    new EventSource('/notifications').onmessage = async ({ data }) => {
      const message: PushMessage = JSON.parse(data);
      onNotification(message);
      if (phone) {
        const { title = 'Morvane', body = '', extraMap } = message;
        void phone.notify({ channel: channel.id, title, body, data: String(extraMap ?? '') });
        return;
      }
      const { showNotice } = await fetchAhead(() => import('./notice'));
      showNotice(message, () => onNotificationOpened(message));
    };
  },

  /** The name of this device for the service; fails without a service. */
  async deviceId() {
    if (!settings.local) throw new Error('no push service');
    return 'browser';
  },
};

/** A link starts the app as an opened notification does: "/?notification=" and the data. A reload does not repeat it. */
function takeStartData() {
  const data = new URLSearchParams(location.search).get('notification');
  if (data) history.replaceState(history.state, '', location.pathname);
  return data;
}
