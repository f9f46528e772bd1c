import type { Fault } from './Fault.ts';

/** Runs in the page: controls that something floating lies over, wherever their list is scrolled to. */
export function coveredControls(): Fault[] {
  const tappable = 'button, a, input, textarea, [role=button], [role=tab], [role=switch]';
  const app = document.getElementById('app');
  const page = Array.from(app?.querySelectorAll('section[data-phase=open]:not([inert])') ?? []).at(-1);
  if (!page) return [];

  const isSeen = (control: Element) =>
    control.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
    !control.closest('[aria-hidden=true], [inert]') &&
    getComputedStyle(control).pointerEvents !== 'none';

  /** What lies over a point of a control, and is no part of the card around it. */
  function floatingOver(control: Element, x: number, y: number) {
    const cover = document.elementFromPoint(x, y);
    // What the phone itself shows lies outside of the app.
    if (!cover || !app!.contains(cover) || cover.contains(control) || control.parentElement!.contains(cover))
      return null;
    // An alert goes by itself; only questions must stay free.
    if (cover.closest('[role=alert]') && page!.matches('.bg-white')) return null;
    let floating: Element | null = cover;
    while (floating && !/absolute|fixed|sticky/.test(getComputedStyle(floating).position))
      floating = floating.parentElement;
    if (!floating || floating.contains(control)) return null;
    // A toast covers everything, for a second.
    const { width, height } = floating.getBoundingClientRect();
    return width * height < innerWidth * innerHeight * 0.8 ? floating : null;
  }

  /** Whether a list can be scrolled so that the control comes out from under what floats. */
  function scrollsFree(control: Element, floating: Element, y: number) {
    const { top, bottom } = floating.getBoundingClientRect();
    for (let around = control.parentElement; around && around !== page; around = around.parentElement) {
      if (around.contains(floating) && !sticksIn(around, floating)) return false;
      const { overflowX, overflowY } = getComputedStyle(around);
      if (/auto|scroll/.test(overflowX) && around.scrollWidth > around.clientWidth + 1) return true;
      const rest = around.scrollHeight - around.clientHeight - around.scrollTop;
      if (/auto|scroll/.test(overflowY) && (y - rest < top || y + around.scrollTop > bottom)) return true;
    }
    return false;
  }

  function sticksIn(around: Element, floating: Element) {
    for (let at: Element | null = floating; at && at !== around; at = at.parentElement) {
      if (getComputedStyle(at).position === 'sticky') return true;
    }
    return false;
  }

  return Array.from(page.querySelectorAll<HTMLElement>(tappable)).flatMap(control => {
    const { x: left, y: top, width, height } = control.getBoundingClientRect();
    const [x, y] = [left + width / 2, top + height / 2];
    const isOnScreen = width > 1 && x > 0 && x < innerWidth && y > 0 && y < innerHeight;
    const floating = isOnScreen && isSeen(control) && floatingOver(control, x, y);
    if (!floating || scrollsFree(control, floating, y)) return [];
    const name = (control.ariaLabel || control.textContent || control.localName).trim();
    return {
      what: `is covered: ${name.slice(0, 40)}`,
      where: `${control.localName}.${control.className} under ${floating.localName}.${floating.className}`.slice(
        0,
        200,
      ),
      box: { x: left, y: top, width, height },
    };
  });
}
