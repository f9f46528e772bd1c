import { isStill } from '../../core/isStill';

const duration = 300;

/**
 * Lets a list slide to a place, from a screen away at most. The browser's own way would end where rows are only drawn as
 * they come. What comes above the place meanwhile moves it, so it is asked for anew in each frame. A finger on the list stops
 * the slide, and so does what it gives, which has aborted once the list is there.
 */
export function slideTo(list: HTMLElement, place: () => number) {
  const slide = new AbortController();
  const { signal } = slide;
  if (isStill()) {
    list.scrollTop = place();
    slide.abort();
    return slide;
  }
  const { clientHeight, scrollTop } = list;
  const distance = Math.max(-clientHeight, Math.min(scrollTop - place(), clientHeight));
  const begin = performance.now();
  const step = (now: number) => {
    if (signal.aborted) return;
    const left = 1 - Math.min(1, Math.max(0, now - begin) / duration);
    list.scrollTop = place() + distance * left ** 3;
    if (left) requestAnimationFrame(step);
    else slide.abort();
  };
  list.addEventListener('touchstart', () => slide.abort(), { passive: true, signal });
  requestAnimationFrame(step);
  return slide;
}
