import { useLayoutEffect, useRef } from 'react';
import { isStill } from '../core/isStill';

const duration = 300;
const easing = 'cubic-bezier(0.4, 0, 0.2, 1)';

/** The element that was shown last for each tag. */
const last = new Map<string, HTMLElement>();

/**
 * Lets a box, such as that for searching, fly from the page below to the one that opens, and back when that closes.
 * Both pages give their box to this with the same tag.
 */
export function useHeroFlight(tag: string) {
  const hero = useRef<HTMLDivElement>(null);

  // Runs again when the page is uncovered.
  useLayoutEffect(() => {
    const twin = last.get(tag);
    last.set(tag, hero.current!);
    if (!twin?.checkVisibility() || isStill()) return;
    if (twin !== hero.current) fly(twin, hero.current!);
  }, [tag]);
  return hero;
}

/** Keeps the height of the start and the right end of the goal, so that only the left end moves. */
function fly(from: HTMLElement, to: HTMLElement) {
  const start = place(from);
  const goal = place(to);
  const flying = to.cloneNode(true) as HTMLElement;
  flying.inert = true;
  Object.assign(flying.style, {
    position: 'absolute',
    zIndex: 1,
    margin: 0,
    top: `${start.top}px`,
    height: `${start.height}px`,
    right: `${goal.right}px`,
    width: 'auto',
  });
  pageOf(to).parentElement!.append(flying);
  // Transparent boxes can take the focus, hidden ones can't.
  for (const box of [from, to]) box.animate({ opacity: [0, 0] }, duration);
  flying.animate({ left: [`${start.left}px`, `${goal.left}px`] }, { duration, easing }).onfinish = () =>
    flying.remove();
}

const pageOf = (element: HTMLElement) => element.closest<HTMLElement>('[data-phase]')!;

/** Where the element stands on its page, which may be moving itself. */
function place(element: HTMLElement) {
  const page = pageOf(element).getBoundingClientRect();
  const { left, top, right, height } = element.getBoundingClientRect();
  return { left: left - page.left, top: top - page.top, right: page.right - right, height };
}
