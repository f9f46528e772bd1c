import { lifecycle } from '../../platform/lifecycle';

export const pause = 4000;
export const slide = { duration: 800, easing: 'cubic-bezier(0.4, 0, 0.2, 1)' };

interface Round {
  count: number;
  /** The page to start at. */
  index: number;
  autoPlay: boolean;
  onIndex: (index: number) => void;
}

/**
 * Lets a row of swiped pages go round. Beyond either end it needs a copy of the page at the other, from which it jumps
 * on unseen. By itself it turns a page every few seconds, unless it is held, out of sight, or in a list that is pulled down.
 */
export function goRound(box: HTMLElement, { count, index, autoPlay, onIndex }: Round) {
  const track = box.firstElementChild as HTMLElement;
  const listening = new AbortController();
  const { signal } = listening;
  let timer: ReturnType<typeof setTimeout>;
  let motion: Animation | undefined;
  let held = false;

  function standAt(page: number) {
    index = (page + count) % count;
    box.scrollLeft = (index + 1) * box.clientWidth;
    onIndex(index);
  }

  function settle() {
    const place = box.scrollLeft / box.clientWidth;
    if (Math.abs(place - Math.round(place)) < 0.01) standAt(Math.round(place) - 1);
  }

  function wait() {
    clearTimeout(timer);
    if (autoPlay && !held) timer = setTimeout(turn, pause);
  }

  async function turn() {
    if (lifecycle.visible && box.checkVisibility() && !box.closest('[data-pulled]')) {
      // Snapping would hold on to the page that slides away.
      box.style.scrollSnapType = 'none';
      motion = track.animate({ transform: ['none', `translateX(${-box.clientWidth}px)`] }, slide);
      await motion.finished.catch(() => {});
      motion = undefined;
      box.style.scrollSnapType = '';
      if (signal.aborted) return;
      standAt(index + 1);
    }
    wait();
  }

  function hold({ type }: Event) {
    held = type === 'touchstart';
    motion?.finish();
    wait();
  }

  const resized = new ResizeObserver(() => standAt(index));
  resized.observe(box);
  box.addEventListener('scroll', settle, { signal });
  for (const type of ['touchstart', 'touchend', 'touchcancel']) {
    box.addEventListener(type, hold, { passive: true, signal });
  }
  wait();
  return () => {
    listening.abort();
    resized.disconnect();
    clearTimeout(timer);
    motion?.cancel();
  };
}
