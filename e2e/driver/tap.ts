import { setTimeout as wait } from 'node:timers/promises';
import type { Locator, Page } from '@playwright/test';

/** When a page was last tapped. */
const tapped = new WeakMap<Page, number>();

/** Taps, and waits for the click: a page gets it only some time after the finger has gone. */
export async function tap(target: Locator) {
  const page = target.page();
  // Nobody has read so soon what has just opened, and the app takes no answer then.
  if (await target.evaluate(isInPopup)) await wait((tapped.get(page) ?? 0) + 500 - Date.now());
  // The tap may lead to another page, where nobody waits any more.
  const click = page.evaluate(waitForClick).catch(() => {});
  await target.tap();
  await click;
  tapped.set(page, Date.now());
}

/** Runs in the page. */
const isInPopup = (element: Element) => element.closest('[data-phase]:not([role=main])') !== null;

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
