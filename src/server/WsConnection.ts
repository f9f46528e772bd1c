import { log } from '../core/log';
import { openSocket } from '../platform/socket';
import { LocalStore } from './LocalStore';

/** A connection that opens again when it ends, but only so many times in its life. */
export class WsConnection {
  retryCount = 0;
  active = false;
  #closeSocket: (() => void) | null = null;
  #next: ReturnType<typeof setTimeout> | undefined;

  constructor(
    readonly url: string,
    private readonly onMessage: (frame: unknown) => void,
  ) {}

  connect() {
    this.active = true;
    log('ws connect to', this.url);
    const headers = { uuid: LocalStore.appUuid ?? '', version: '1.0' };
    this.#closeSocket = openSocket(this.url, headers, {
      onFrame: frame => {
        log('ws receive event*************', frame);
        this.onMessage(frame);
      },
      onEnd: () => this.active && this.#retry(),
    });
  }

  close() {
    log('websocket close', this.url);
    this.active = false;
    clearTimeout(this.#next);
    this.#closeSocket?.();
    this.#closeSocket = null;
  }

  #retry() {
    if (++this.retryCount > 3) return this.close();
    // A server that starts anew takes some seconds, and would else hear from all phones at once.
    const pause = 1000 * 4 ** (this.retryCount - 1) * (1 + Math.random());
    log('ws retry connect', this.retryCount);
    // Who comes back to the app meanwhile gets a new connection at once.
    this.active = false;
    this.#next = setTimeout(() => this.connect(), pause);
  }
}
