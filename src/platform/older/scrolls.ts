/** What the browser lets change along with a scroll by itself, and tells at its end, since Chromium 116 and Safari 26.2. */

/** How far something has been scrolled, from 0 to 1. */
const partOf = (way: number, whole: number) => (whole > 0 ? Math.min(1, Math.max(0, way / whole)) : 0);

if (!('ScrollTimeline' in window)) {
  class ScrollTimeline {
    readonly source: Element;
    constructor({ source }: { source: Element }) {
      this.source = source;
    }
  }
  Object.assign(window, { ScrollTimeline });

  const { animate } = Element.prototype;
  Element.prototype.animate = function (keyframes, options) {
    const timeline = typeof options === 'object' && options.timeline;
    if (!(timeline instanceof ScrollTimeline)) return animate.call(this, keyframes, options);
    const { source } = timeline;
    const motion = animate.call(this, keyframes, { duration: 1000, fill: 'both' });
    motion.pause();
    const follow = () => {
      motion.currentTime = 1000 * partOf(source.scrollLeft, source.scrollWidth - source.clientWidth);
    };
    follow();
    source.addEventListener('scroll', follow, { passive: true });
    motion.oncancel = () => source.removeEventListener('scroll', follow);
    return motion;
  };
}

// Chromium 115 has the one and lacks the other.
if (!CSS.supports('timeline-scope: none')) {
  // What fades and moves as a header folds: see the styles.
  const tellFold = ({ target: cover }: Event) => {
    if (!(cover instanceof HTMLElement) || !cover.matches('.\\[scroll-timeline\\:--fold\\]')) return;
    const height = Number.parseFloat(cover.style.getPropertyValue('--fold-height'));
    const folded = String(partOf(cover.scrollTop, height));
    cover.style.setProperty('--folded', folded);
    // The lists beside it would all get new styles.
    for (const sheet of cover.parentElement!.querySelectorAll<HTMLElement>('.fold-straight')) {
      sheet.style.setProperty('--folded', folded);
    }
  };
  addEventListener('scroll', tellFold, { capture: true, passive: true });
}

if (!('onscrollend' in window)) {
  const ends = new WeakMap<EventTarget, ReturnType<typeof setTimeout>>();
  let fingers = 0;
  const countFingers = ({ touches }: TouchEvent) => void (fingers = touches.length);
  for (const type of ['touchstart', 'touchend', 'touchcancel'] as const) {
    addEventListener(type, countFingers, { capture: true, passive: true });
  }
  const wait = (target: EventTarget) => {
    clearTimeout(ends.get(target));
    const end = () => {
      // The frame has told of a scroll that a busy page had not heard of yet.
      if (ends.get(target) !== timer) return;
      if (fingers) return wait(target);
      if (!(target instanceof HTMLElement && target.matches('.pager') && finishSwipe(target)))
        target.dispatchEvent(new Event('scrollend'));
    };
    const timer = setTimeout(() => requestAnimationFrame(end), 100);
    ends.set(target, timer);
  };
  addEventListener('scroll', ({ target }) => target && wait(target), { capture: true, passive: true });
}

/** A finger that touches a list while its page still glides in would else leave it between two. Tells whether it has. */
function finishSwipe(pager: HTMLElement) {
  const width = pager.scrollWidth / pager.childElementCount;
  const left = Math.round(pager.scrollLeft / width) * width;
  const isBetween = Math.abs(pager.scrollLeft - left) > 1;
  if (isBetween) pager.scrollTo({ left });
  return isBetween;
}

// Before Chromium 115, a scroller that lets touches through stays still under a finger on its content, too.
addEventListener(
  'touchstart',
  ({ target }) => {
    const scroller = (target as Element).closest<HTMLElement>('.overflow-y-auto.pointer-events-none');
    if (!scroller) return;
    scroller.style.pointerEvents = 'auto';
    const end = () => scroller.style.removeProperty('pointer-events');
    for (const type of ['touchend', 'touchcancel']) addEventListener(type, end, { capture: true, once: true });
  },
  { capture: true, passive: true },
);

export {};
