export const wait = (time: number) => new Promise<void>(resolve => setTimeout(resolve, time));

/** Waits for something, but no longer than so many milliseconds; it goes on by itself afterwards. */
export const atMost = (time: number, something: Promise<unknown>) => Promise.race([something, wait(time)]);
