import { isStill } from '../../core/isStill';

const duration = 300;

/**
 * Lets a list slide to a place, from a screen away at most. The browser's own way would end where rows are only drawn as
 * they come. A finger on the list stops it, and so does what it gives, which has aborted once the list is there.
 */
export function slideTo(list: HTMLElement, top: number) {
  const slide = new AbortController();
  const { signal } = slide;
  if (isStill()) {
    list.scrollTop = top;
    slide.abort();
    return slide;
  }
  const { clientHeight, scrollTop } = list;
  const distance = Math.max(-clientHeight, Math.min(scrollTop - top, clientHeight));
  const begin = performance.now();
  const step = (now: number) => {
    if (signal.aborted) return;
    const left = 1 - Math.min(1, Math.max(0, now - begin) / duration);
    list.scrollTop = top + distance * left ** 3;
    if (left) requestAnimationFrame(step);
    else slide.abort();
  };
  list.addEventListener('touchstart', () => slide.abort(), { passive: true, signal });
  requestAnimationFrame(step);
  return slide;
}
