import { Broadcast } from '../core/Broadcast';
import { log } from '../core/log';
import { settings } from '../platform/settings';
import { baseUrl, LocalStore } from './LocalStore';
import { WsConnection } from './WsConnection';

/** The one connection for live events. */
export class WsHub {
  /** Every JSON object that the server sends. */
  static readonly all = new Broadcast<Readonly<Record<string, unknown>>>();

  static #connection: WsConnection | null = null;

  /** Connects, unless there is a live connection for the same user and server. */
  static reconnect() {
    try {
      const url = WsHub.getUrl();
      if (WsHub.#connection?.active && WsHub.#connection.url === url) return;
      WsHub.#connection?.close();
      WsHub.#connection = new WsConnection(url, WsHub.onMessage);
      WsHub.#connection.connect();
    } catch (error) {
      // An address that somebody has typed in, or one that the browser forbids.
      log('ws', error);
    }
  }

  static getUrl() {
    const { protocol, hostname } = new URL(baseUrl());
    const port = hostname === settings.hostWithoutEventPort ? '' : `:${settings.eventPort}`;
    const userId = encodeURIComponent(LocalStore.loginAuth?.userId ?? '');
    return `${protocol === 'https:' ? 'wss' : 'ws'}://${hostname}${port}/websocket?userId=${userId}`;
  }

  static onMessage(frame: unknown) {
    try {
      const message = typeof frame === 'string' && JSON.parse(frame);
      if (message instanceof Object && !Array.isArray(message)) WsHub.all.send(message);
    } catch {
      // No JSON: not for us.
    }
  }
}
