/** Tells, asked at each tap, whether it is the second of two quick ones at one place: what has come there isn't meant. */
export function secondTaps() {
  let last = { time: Number.NEGATIVE_INFINITY, x: 0, y: 0 };
  return ({ timeStamp: time, clientX: x, clientY: y }: { timeStamp: number; clientX: number; clientY: number }) => {
    const isSecond = time - last.time < 400 && Math.hypot(x - last.x, y - last.y) < 20;
    last = { time, x, y };
    return isSecond;
  };
}
