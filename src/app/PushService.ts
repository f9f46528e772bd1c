import { Controller } from '../core/Container';
import { log } from '../core/log';
import { onAbort } from '../core/onAbort';
import { truth } from '../core/record';
import { toInt } from '../core/text';
import { isTexts, toRoute } from '../kit/jump';
import { isWebAddress } from '../platform/browser';
import { type PushMessage, push } from '../platform/push';
import { stored } from '../platform/stored';
import { AppApi } from '../resources/AppApi';
import { AppConfig } from '../resources/AppConfig';
import { CommonHeader } from '../server/CommonHeader';

declare module '../core/Container' {
  interface Registry {
    PushService: PushService;
  }
}

/** Where a notification leads: "path", and for a route "arguments" and "params", which are texts, "params" of JSON. */
export type PushPayload = Readonly<Record<string, unknown>>;

/** Whether the permission for notifications has been asked for. */
const asked = stored({ requestNotification: truth });

const description = '比赛、关注专家等通知';

/** The notifications of the phone. */
export class PushService extends Controller {
  #listener: ((payload: PushPayload) => void) | null = null;

  /** Hands the payload of every notification that the user opens to the listener, until the signal aborts. */
  listen(listener: (payload: PushPayload) => void, signal: AbortSignal) {
    this.#listener = listener;
    onAbort(signal, () => {
      if (this.#listener === listener) this.#listener = null;
    });
  }

  /** Starts the service; only a user who has consented allows it. */
  async initPush() {
    if (!asked.requestNotification) {
      await push.requestPermission();
      asked.requestNotification = true;
    }
    const channel = AppConfig.current.isDebug ? { id: 'dev', name: '测试通道' } : { id: 'release', name: '常规推送' };
    await push.start(
      { ...channel, importance: 3, description },
      {
        onMessage: message => log('aliyun onMessage', message),
        onNotification: message => log('aliyun onNotification', message),
        onNotificationOpened: message => this.#open(message),
      },
    );
    void this.getDeviceId();
  }

  /** Tells the server how to reach the device: by the header of a call whose reply nobody needs. */
  async getDeviceId() {
    try {
      CommonHeader.pushId = await push.deviceId();
      CommonHeader.print();
      await AppApi.getAppList('app_start', { quiet: true, receiveTimeout: 1500 });
    } catch (error) {
      log(String(error));
    }
  }

  /** Opens what a notification leads to, even if that page is on top already. One that can't be read opens nothing. */
  handleNotification(payload: PushPayload) {
    try {
      const { path, args, params } = readPayload(payload);
      toRoute(path, { args, params, again: true });
    } catch (error) {
      log('push==============', error);
    }
  }

  #open(message: PushMessage) {
    log('aliyun onNotificationOpened', message);
    try {
      const payload = JSON.parse(String(message.extraMap));
      if (this.#listener) this.#listener(payload);
      else this.handleNotification(payload);
    } catch (error) {
      log('push==============', error);
    }
  }
}

function readPayload({ path, arguments: args, params }: PushPayload) {
  if (typeof path !== 'string') throw new TypeError('a notification needs a path');
  if (isWebAddress(path)) return { path: '/webview', args: { url: path }, params: {} };
  if (args != null && typeof args !== 'string') throw new TypeError('arguments are no text');
  if (path === '/webview') return { path, args: { url: args }, params: {} };
  return { path, args: toInt(args) ?? args, params: readParams(params) };
}

function readParams(text: unknown) {
  if (text == null) return {};
  const params = JSON.parse(String(text));
  if (!isTexts(params)) throw new TypeError('params are no texts');
  return params;
}
