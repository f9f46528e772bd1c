type Click = Pick<MouseEvent, 'detail' | 'timeStamp' | 'clientX' | 'clientY'>;

/**
 * Tells, asked at each tap, whether it is the second of two quick ones at one place: what has come there isn't meant. A key
 * or a screen reader clicks without a finger, and always means what it has.
 */
export function secondTaps() {
  let last = { time: Number.NEGATIVE_INFINITY, x: 0, y: 0 };
  return ({ detail, timeStamp: time, clientX: x, clientY: y }: Click) => {
    const isSecond = detail > 0 && time - last.time < 400 && Math.hypot(x - last.x, y - last.y) < 20;
    last = { time, x, y };
    return isSecond;
  };
}
