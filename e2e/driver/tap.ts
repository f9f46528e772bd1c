import type { Locator } from '@playwright/test';

/** Taps, and waits for the click: a page gets it only some time after the finger has gone. */
export async function tap(target: Locator) {
  // The tap may lead to another page, where nobody waits any more.
  const click = target
    .page()
    .evaluate(waitForClick)
    .catch(() => {});
  await target.tap();
  await click;
}

/** Runs in the page. */
const waitForClick = () =>
  new Promise<void>(resolve => addEventListener('click', () => resolve(), { capture: true, once: true }));
