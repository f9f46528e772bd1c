import { afterPaint } from './afterPaint';
import { atMost } from './wait';

let tell = () => {};
const drawn = new Promise<void>(resolve => {
  tell = resolve;
});

/** A list or record is on screen. */
export const contentDrawn = () => tell();

/** How many lists and records on screen are still on their way. */
let waiting = 0;
let hasPage = false;
const tellOfPage = () => hasPage && !waiting && tell();

/** A list or record is on its way, until what this gives is called. */
export function awaitContent() {
  waiting++;
  return () => {
    waiting--;
    afterPaint(tellOfPage);
  };
}

/** A page is on screen. Where nothing is on its way any more, that is all there is. */
export function pageDrawn() {
  hasPage = true;
  afterPaint(tellOfPage);
}

/** Loads what the first content doesn't need once that is on screen, or after a while without any. */
export async function afterFirstContent<T>(load: () => Promise<T>) {
  await atMost(10_000, drawn);
  return load();
}
