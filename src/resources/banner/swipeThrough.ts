import { isStill } from '../../core/isStill';

/** Lets a finger on what covers a row of swiped pages turn them. Upright moves are left to the list around the cover. */
export function swipeThrough(cover: HTMLElement, pages: HTMLElement, signal: AbortSignal) {
  let x = 0;
  let y = 0;
  let left = 0;
  let direction: 'unknown' | 'sideways' | 'other' = 'other';

  /** The pages rest as long as they are held. */
  const pass = ({ type }: Event) => pages.dispatchEvent(new Event(type));

  function start(event: TouchEvent) {
    const { clientX, clientY } = event.touches[0]!;
    direction = event.touches.length === 1 ? 'unknown' : 'other';
    [x, y] = [clientX, clientY];
    pass(event);
  }

  function move(event: TouchEvent) {
    const { clientX, clientY } = event.touches[0]!;
    if (direction === 'unknown') {
      if (Math.hypot(clientX - x, clientY - y) < 3) return;
      direction = event.cancelable && Math.abs(clientX - x) > Math.abs(clientY - y) ? 'sideways' : 'other';
      left = pages.scrollLeft;
    }
    if (direction === 'other') return;
    event.preventDefault();
    pages.style.scrollSnapType = 'none';
    pages.scrollLeft = left + x - clientX;
  }

  function end(event: TouchEvent) {
    if (direction === 'sideways') {
      const way = pages.scrollLeft - left;
      const turned = Math.abs(way) > pages.clientWidth / 6 ? Math.sign(way) : 0;
      pages.addEventListener('scrollend', () => (pages.style.scrollSnapType = ''), { once: true, signal });
      pages.scrollTo({ left: left + turned * pages.clientWidth, behavior: isStill() ? 'instant' : 'smooth' });
    }
    direction = 'other';
    pass(event);
  }

  cover.addEventListener('touchstart', start, { passive: true, signal });
  cover.addEventListener('touchmove', move, { passive: false, signal });
  cover.addEventListener('touchend', end, { signal });
  cover.addEventListener('touchcancel', end, { signal });
}
