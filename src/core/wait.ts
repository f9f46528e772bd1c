import { onAbort } from './onAbort';

export const wait = (time: number) => new Promise<void>(resolve => setTimeout(resolve, time));

/** Waits for something, but no longer than so many milliseconds; it goes on by itself afterwards. */
export const atMost = (time: number, something: Promise<unknown>) => Promise.race([something, wait(time)]);

/** Waits for something until the signal aborts, and then gives nothing; it goes on by itself afterwards. */
export async function untilAbort<T>(signal: AbortSignal, something: Promise<T>) {
  let forget = () => {};
  const aborted = new Promise<undefined>(resolve => (forget = onAbort(signal, () => resolve(undefined))));
  try {
    return await Promise.race([something, aborted]);
  } finally {
    forget();
  }
}
