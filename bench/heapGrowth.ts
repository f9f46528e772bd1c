import type { Chromium } from './Chromium.ts';
import { openApp } from './openApp.ts';
import type { Server } from './serve.ts';

const openPages = `document.querySelectorAll('[data-phase=open]').length`;

/** How much the app still holds after a page has been opened and closed 50 times, in KB. */
export async function heapGrowth(browser: Chromium, server: Server) {
  const tab = await openApp(browser, server.address, false);
  const visit = async (times: number) => {
    for (let i = 0; i < times; i++) {
      server.release();
      await tab.run(`document.querySelector('[aria-label="设置"]').click()`);
      await tab.until(`${openPages} === 2`);
      await tab.run('history.back()');
      await tab.until(`${openPages} === 1`);
    }
    return tab.heap();
  };
  // The engine compiles what runs often, and keeps that, too.
  const start = await visit(100);
  const growth = (await visit(50)) - start;
  await tab.close();
  return growth / 1000;
}
