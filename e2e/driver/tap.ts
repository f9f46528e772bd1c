import type { Locator } from '@playwright/test';

/** Taps, and waits for the click: a page gets it only some time after the finger has gone. */
export async function tap(target: Locator) {
  const page = target.page();
  await target.evaluate(read);
  // The tap may lead to another page, where nobody waits any more.
  const click = page.evaluate(waitForClick).catch(() => {});
  await target.tap();
  await click;
}

/** Runs in the page: a popup takes no answer before somebody can have read it. */
async function read(element: Element) {
  if (!element.closest('[data-phase]:not([role=main])')) return;
  while (document.querySelector('[data-phase=entering], [data-phase=leaving]'))
    await new Promise(requestAnimationFrame);
  await new Promise(resolve => setTimeout(resolve, 620));
}

/** Runs in the page. */
const waitForClick = () =>
  new Promise<void>(resolve => addEventListener('click', () => resolve(), { capture: true, once: true }));

/**
 * Runs in the page: whether nothing lies over the element, and it stands still: nobody aims at what moves. What is off the
 * screen, or has to move, it brings to the middle of its list: Playwright would try it at all edges of the screen, and push
 * the tabs aside for that.
 */
export async function isFree(element: Element, mustMove: boolean) {
  const place = () => element.getClientRects()[0] ?? element.getBoundingClientRect();
  const before = place();
  await new Promise(resolve => setTimeout(resolve, 50));
  const { left, top, width, height } = place();
  const hit = element.ownerDocument.elementFromPoint(left + width / 2, top + height / 2);
  if (element.contains(hit)) return left === before.left && top === before.top;
  if (!hit || mustMove) element.scrollIntoView({ block: 'center', inline: 'nearest', behavior: 'instant' });
  return false;
}
