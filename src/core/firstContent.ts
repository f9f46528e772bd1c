import { atMost } from './wait';

let tell = () => {};
const drawn = new Promise<void>(resolve => {
  tell = resolve;
});

/** A list or record is on screen. */
export const contentDrawn = () => tell();

/** Loads what the first content doesn't need once that is on screen, or after a while without any. */
export async function afterFirstContent<T>(load: () => Promise<T>) {
  await atMost(10_000, drawn);
  return load();
}
