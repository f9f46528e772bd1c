type Click = Pick<MouseEvent, 'detail' | 'timeStamp' | 'clientX' | 'clientY'>;

/**
 * Tells, asked at each tap, whether it is the second of two quick ones at one place where something else has come meanwhile:
 * that isn't meant. Such a tap doesn't count as the first of the next two, or who goes on tapping would never get on: but what
 * has opened, such as a pay sheet, takes none until the finger has rested. A key or a screen reader clicks without a finger,
 * and always means what it has.
 */
export function secondTaps() {
  let last = { time: Number.NEGATIVE_INFINITY, x: 0, y: 0 };
  return ({ detail, timeStamp: time, clientX: x, clientY: y }: Click, hasChanged: boolean, hasOpened = false) => {
    const isQuick = time - last.time < 400 && Math.hypot(x - last.x, y - last.y) < 20;
    const isSecond = detail > 0 && hasChanged && isQuick;
    if (!isSecond || hasOpened) last = { time, x, y };
    return isSecond;
  };
}
