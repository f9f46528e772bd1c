import { fileURLToPath } from 'node:url';
import { test as base, expect, type Page } from '@playwright/test';
import { preview } from 'vite';
import { helpOldBrowser, isOfAge } from './driver/helpOldBrowser.js';
import { tap } from './driver/tap.ts';
import { type Point, touch } from './driver/touch.ts';

/** A finger or two on the kit page. */
export class Kit {
  constructor(
    readonly page: Page,
    private readonly address: string,
  ) {}

  /** Opens the samples of one file, and waits until they stand still. */
  async open(name: string) {
    await this.page.goto(`${this.address}?${name}`);
    await this.page.locator('[data-phase=open]').waitFor();
  }

  /** Taps the button of this name. On a slow machine another one may still be leaving. */
  async tap(name: string) {
    const onShow = this.page.locator(':not([data-phase=leaving] *)');
    await tap(this.page.getByRole('button', { name, exact: true }).and(onShow));
  }

  /** Touches with one finger or two: see `touch`. */
  touch(from: Point[], to = from, rest = 0, hold = 0) {
    return touch(this.page, from, to, rest, hold);
  }
}

/** Hands tests the kit page, and fails them on any error in its console. */
export const test = base.extend<{ kit: Kit }, { address: string }>({
  address: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of the fixtures here
    async ({}, use) => {
      process.env.WS_PORT = '0';
      const configFile = fileURLToPath(new URL('../kit/vite.config.ts', import.meta.url));
      const server = await preview({ configFile, preview: { port: 0 }, logLevel: 'error' });
      await use(server.resolvedUrls!.local[0]!);
      await server.close();
    },
    { scope: 'worker' },
  ],

  kit: async ({ page, address }, use) => {
    await page.setViewportSize({ width: 360, height: 780 });
    await helpOldBrowser(page);
    const faults: string[] = [];
    page.on('console', message => {
      if (/error|warning/.test(message.type()) && !isOfAge(message.text())) faults.push(message.text());
    });
    page.on('pageerror', error => faults.push(error.message));
    await use(new Kit(page, address));
    expect(faults).toEqual([]);
  },
});
