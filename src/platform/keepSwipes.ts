import { phone } from './phone';

/** Native controls that a finger moves by itself. */
const controls = 'input, textarea, video';

/**
 * Keeps browsers from going back or on in their history when a finger swipes where nothing moves along, such as to the
 * right on a first tab. They heed `overscroll-behavior` only on pages that scroll as a whole. The Android package has no
 * such gesture.
 */
export function keepSwipes() {
  if (phone) return;
  let x = 0;
  let y = 0;
  /** Whether this touch is kept; null until it has a direction. */
  let isKept: boolean | null = null;

  function start({ touches, target }: TouchEvent) {
    ({ clientX: x, clientY: y } = touches[0]!);
    isKept = touches.length > 1 || (target as Element).closest(controls) ? false : null;
  }

  function move(event: TouchEvent) {
    if (isKept === null) {
      const { clientX, clientY } = event.touches[0]!;
      const [right, down] = [clientX - x, clientY - y];
      if (Math.hypot(right, down) < 3) return;
      // A slanting one may be meant to scroll a list.
      isKept = Math.abs(right) > 2 * Math.abs(down) && !movesAlong(event.target as Element, right);
    }
    if (isKept && event.cancelable) event.preventDefault();
  }

  document.addEventListener('touchstart', start, { passive: true });
  document.addEventListener('touchmove', move, { passive: false });
}

/** Whether something around the touched element scrolls sideways with the finger. */
function movesAlong(touched: Element, right: number) {
  for (let element: Element | null = touched; element; element = element.parentElement) {
    const { scrollLeft, scrollWidth, clientWidth } = element;
    const room = scrollWidth - clientWidth;
    if (room < 1) continue;
    const { overflowX, overscrollBehaviorX } = getComputedStyle(element);
    if (overflowX !== 'auto' && overflowX !== 'scroll') continue;
    if (right > 0 ? scrollLeft > 0 : scrollLeft < room - 1) return true;
    // What is around it stays where it is.
    if (overscrollBehaviorX !== 'auto') return false;
  }
  return false;
}
