import { log } from '../core/log';
import { wait } from '../core/wait';
import { startAnewFor } from './startAnewFor';

/** Loads what the user waits for, however long there is no connection. It fails once the signal aborts. */
export const loadScript = <T>(load: () => Promise<T>, signal?: AbortSignal) => keepTrying(load, startAnewFor, signal);

/** The same for what nobody waits for yet. */
export const fetchAhead = <T>(load: () => Promise<T>) => keepTrying(load);

async function keepTrying<T>(
  load: () => Promise<T>,
  onFailure?: (error: unknown) => void,
  signal?: AbortSignal,
): Promise<T> {
  for (;;) {
    try {
      return await load();
    } catch (error) {
      log('script', error);
      onFailure?.(error);
      await wait(2000);
      signal?.throwIfAborted();
    }
  }
}
