import { Controller } from '../../core/Container';

declare module '../../core/Container' {
  interface Registry {
    PushService: PushService;
  }
}

export type PushPayload = Readonly<Record<string, unknown>>;

/** The notifications of the phone. */
export class PushService extends Controller {
  #listener: ((payload: PushPayload) => void) | null = null;

  /** Hands the payload of every notification that the user opens to the listener, until the signal aborts. */
  listen(listener: (payload: PushPayload) => void, signal: AbortSignal) {
    this.#listener = listener;
    signal.addEventListener('abort', () => {
      if (this.#listener === listener) this.#listener = null;
    });
  }

  async initPush() {}

  handleNotification(_payload: PushPayload) {}
}
