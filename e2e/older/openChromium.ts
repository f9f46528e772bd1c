import { chromium } from '@playwright/test';
import { findBrowser } from '../../scripts/browser.js';
import { helpOldBrowser } from '../driver/helpOldBrowser.js';
import { touch } from '../driver/touch.ts';
import { type Screen, size } from './Screen.ts';

export async function openChromium(): Promise<Screen> {
  const browser = await chromium.launch({ executablePath: findBrowser()! });
  const page = await browser.newPage({ viewport: size, hasTouch: true, isMobile: true });
  await helpOldBrowser(page);
  return {
    open: async address => void (await page.goto(address)),
    run: (look, wish, isInside = false) =>
      page
        .frames()
        .at(isInside ? -1 : 0)!
        .evaluate(look as never, wish),
    tap: (x, y) => page.touchscreen.tap(x, y),
    scroll: (x, y, distance) => touch(page, [[x, y]], [[x, y - distance]], 200),
    picture: () => page.screenshot(),
    close: () => browser.close(),
  };
}
