import type { Page } from '@playwright/test';

const steps = 12;

/**
 * Drags one finger through the middle of the page, or through its middle at a height. These are real touches: they
 * scroll, and their momentum goes on.
 */
export async function drag(page: Page, distance: { x: number; y: number }, middle = page.viewportSize()!.height / 2) {
  const start = { x: page.viewportSize()!.width / 2 - distance.x / 2, y: middle - distance.y / 2 };
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', part = 0) => {
    const point = { x: start.x + distance.x * part, y: start.y + distance.y * part };
    return session.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [point] });
  };
  await touch('touchStart');
  for (let step = 1; step <= steps; step++) {
    await touch('touchMove', step / steps);
    await new Promise(resolve => setTimeout(resolve, 16));
  }
  await touch('touchEnd');
  await session.detach();
}
