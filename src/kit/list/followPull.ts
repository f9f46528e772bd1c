import { onAbort } from '../../core/onAbort';

interface Pull {
  /** Whether the content stands where it can be pulled. */
  ready(): boolean;
  move(offset: number): void;
  release(): void;
}

/**
 * Follows a finger that pulls the content of a scroller beyond its top (`way` 1) or its end (`way` -1), whether it
 * started there or has scrolled there first. The content follows a part of the finger's way, which is `give`. Sideways
 * moves are left to the pager around the scroller.
 */
export function followPull(scroller: HTMLElement, way: 1 | -1, pull: Pull, signal: AbortSignal, give = 0.6) {
  let direction: 'unknown' | 'upright' | 'other' = 'other';
  let x = 0;
  let y = 0;
  /** Where the finger was when the content began to follow; null while it doesn't. */
  let origin: number | null = null;

  function start({ touches, target }: TouchEvent) {
    direction = touches.length === 1 && !(way === 1 && isScrolled(target, scroller)) ? 'unknown' : 'other';
    x = touches[0]!.clientX;
    y = touches[0]!.clientY;
  }

  function move(event: TouchEvent) {
    const { clientX, clientY } = event.touches[0]!;
    if (direction === 'unknown') {
      if (Math.hypot(clientX - x, clientY - y) < 3) return;
      direction = Math.abs(clientX - x) > Math.abs(clientY - y) ? 'other' : 'upright';
    }
    if (direction === 'other') return;

    // While the scroller itself still moves, its touches can't be cancelled.
    if (origin === null && (clientY - y) * way > 0 && event.cancelable && pull.ready()) origin = y;
    y = clientY;
    if (origin === null) return;
    if (event.cancelable) event.preventDefault();
    const offset = Math.max(0, (clientY - origin) * way * give);
    pull.move(offset);
    if (!offset) origin = null;
  }

  function end() {
    if (origin === null) return;
    origin = null;
    pull.release();
  }

  function cancel() {
    if (origin !== null) pull.move(0);
    end();
  }

  scroller.addEventListener('touchstart', start, { passive: true, signal });
  scroller.addEventListener('touchmove', move, { passive: false, signal });
  scroller.addEventListener('touchend', end, { signal });
  scroller.addEventListener('touchcancel', cancel, { signal });
  // Another page may open while the finger pulls.
  onAbort(signal, cancel);
}

/** Whether a menu or the like in the scroller has to go back to its top first. */
export function isScrolled(target: EventTarget | null, scroller: HTMLElement) {
  let element = target as Element | null;
  while (element && element !== scroller && !element.scrollTop) element = element.parentElement;
  return element !== scroller && element !== null;
}
