import type { Page } from '@playwright/test';

export type Point = readonly [x: number, y: number];

/** Waits until what has been opened stands still. */
export const arrived = (page: Page) => page.locator('[data-phase=entering]').first().waitFor({ state: 'detached' });

/**
 * Puts a finger on each point of `from`, holds it there, moves it to its point in `to` and lifts it after a rest. These
 * are real touches: they scroll, and their momentum goes on.
 */
export async function touch(page: Page, from: readonly Point[], to = from, rest = 0, hold = 0) {
  // Nobody aims at what has not arrived.
  await arrived(page);
  const session = await page.context().newCDPSession(page);
  const put = (type: 'touchStart' | 'touchMove' | 'touchEnd', part = 0) => {
    const points = from.map(([x, y], id) => ({
      x: x + (to[id]![0] - x) * part,
      y: y + (to[id]![1] - y) * part,
      id,
    }));
    return session.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : points });
  };
  const pause = (time: number) => new Promise(resolve => setTimeout(resolve, time));
  await put('touchStart');
  await pause(hold);
  for (let part = 1; to !== from && part <= 12; part++) {
    await put('touchMove', part / 12);
    await pause(16);
  }
  await pause(rest);
  await put('touchEnd');
  await session.detach();
}
