import { onAbort } from './onAbort';

/** Hands every message to those who listen when it is sent. */
export class Broadcast<T> {
  readonly #listeners = new Set<(message: T) => void>();

  listen(listener: (message: T) => void, signal?: AbortSignal) {
    this.#listeners.add(listener);
    if (signal) onAbort(signal, () => this.#listeners.delete(listener));
  }

  send(message: T) {
    // Each in a turn of its own: one that fails keeps nothing from the others.
    for (const listener of this.#listeners) queueMicrotask(() => listener(message));
  }
}
