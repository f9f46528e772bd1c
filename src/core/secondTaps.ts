type Click = Pick<MouseEvent, 'detail' | 'timeStamp' | 'clientX' | 'clientY'>;

/** What has come, since the last tap that counted, where it was meant for: a popup, or anything else. */
export type Change = 'popup' | 'other' | null;

/**
 * How soon, in milliseconds, and how near a tap must follow another not to be meant for what stands there by now. Those who tap
 * on and on, such as twice a second, keep neither time nor place exactly, and what a popup asks may cost something.
 */
const quick = { popup: { time: 600, distance: 60 }, other: { time: 400, distance: 20 } };

/**
 * Tells, asked at each tap, whether it is the second of two quick ones at one place where something else has come meanwhile:
 * that isn't meant. Such a tap doesn't count as the first of the next two, or who goes on tapping the way back would never get
 * on: but a popup, such as a pay sheet, takes none until the finger has rested, and the popup has stood still, for as long. A key
 * or a screen reader clicks without a finger, and always means what it has.
 */
export function secondTaps() {
  /** Of a finger that taps on and on: it may stray from one to the next, and yet stay near them all. */
  let taps: { time: number; x: number; y: number }[] = [];
  return ({ detail, timeStamp: time, clientX: x, clientY: y }: Click, change: Change, stillSince = 0) => {
    const last = taps.at(-1)?.time ?? Number.NEGATIVE_INFINITY;
    const since = change === 'popup' ? Math.max(last, stillSince) : last;
    // What still moves nobody has read, wherever they tap. A slow phone tells of such a tap only later.
    const isEarly = change === 'popup' && time < stillSince;
    const before = change === 'popup' ? taps : taps.slice(-1);
    const isSecond =
      detail > 0 &&
      change !== null &&
      time - since < quick[change].time &&
      (isEarly || before.some(tap => Math.hypot(x - tap.x, y - tap.y) < quick[change].distance));
    if (!isSecond && time - last >= quick.popup.time) taps = [];
    if (!isSecond || change === 'popup') taps.push({ time, x, y });
    return isSecond;
  };
}
