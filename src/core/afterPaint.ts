import { atMost } from './wait';

/** Runs something once the next frame is painted, so that it keeps nobody waiting. Gives what calls it off before. */
export function afterPaint(run: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const frame = requestAnimationFrame(() => (timer = setTimeout(run)));
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}

/** Waits until the next frame is painted. Out of sight nothing is: then it takes a second. */
export const painted = () => atMost(1000, new Promise<void>(afterPaint));
