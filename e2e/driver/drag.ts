import type { Page } from '@playwright/test';
import { touch } from './touch.ts';

/** Drags one finger through the middle of the page, or through its middle at a height. */
export function drag(page: Page, distance: { x: number; y: number }, middle = page.viewportSize()!.height / 2) {
  const x = page.viewportSize()!.width / 2 - distance.x / 2;
  const y = middle - distance.y / 2;
  return touch(page, [[x, y]], [[x + distance.x, y + distance.y]]);
}
