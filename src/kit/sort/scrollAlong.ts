/** So near to its edge the finger lets the list scroll, the faster the nearer. */
const edge = 48;
/** Pixels in a millisecond. */
const fastest = 0.8;

/** Scrolls what is around an element while a finger at the height `y` is held near its edge, and tells after each step. */
export function scrollAlong(element: HTMLElement, y: () => number, moved: () => void, signal: AbortSignal) {
  const scroller = scrollerAround(element);
  if (!scroller) return;
  let last = performance.now();
  const step = (now: number) => {
    if (signal.aborted) return;
    const { top, bottom } = scroller.getBoundingClientRect();
    const beyond = Math.max(0, y() - (bottom - edge)) - Math.max(0, top + edge - y());
    const speed = Math.min(1, Math.max(-1, beyond / edge)) * fastest;
    const before = scroller.scrollTop;
    scroller.scrollTo({ top: before + speed * (now - last), behavior: 'instant' });
    last = now;
    if (scroller.scrollTop !== before) moved();
    requestAnimationFrame(step);
  };
  requestAnimationFrame(step);
}

function scrollerAround(element: HTMLElement) {
  for (let box = element as HTMLElement | null; box; box = box.parentElement) {
    if (box.scrollHeight > box.clientHeight && /auto|scroll/.test(getComputedStyle(box).overflowY)) return box;
  }
  return null;
}
