import { log } from '../core/log';
import { wait } from '../core/wait';

/** Loads what the app fetches on demand, however long there is no connection. It fails once the signal aborts. */
export async function loadScript<T>(load: () => Promise<T>, signal?: AbortSignal): Promise<T> {
  for (;;) {
    try {
      return await load();
    } catch (error) {
      log('script', error);
      await wait(2000);
      signal?.throwIfAborted();
    }
  }
}
