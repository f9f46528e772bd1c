import { setTimeout as wait } from 'node:timers/promises';
import type { Chromium } from './Chromium.ts';
import type { Server } from './serve.ts';
import { Tab } from './Tab.ts';

/** Lets the page's script reload when it likes what is on screen, as the app does every so many seconds. */
const script = `
  localStorage['morvane.agreePrivacy'] = 'true';
  {
    const { setInterval: start, clearInterval: stop } = globalThis;
    const reloads = new Map();
    globalThis.setInterval = (run, time, ...rest) => {
      const timer = start(run, time, ...rest);
      if (time >= 10_000) reloads.set(timer, run);
      return timer;
    };
    globalThis.clearInterval = timer => {
      reloads.delete(timer);
      stop(timer);
    };
    globalThis.load = () => {
      const { now } = Date;
      // Only what is old is loaded again.
      Date.now = () => now() + 60_000;
      for (const run of reloads.values()) run();
      Date.now = now;
    };
  }`;

/** Opens the app up to its match list, once that is drawn. */
export async function openList(browser: Chromium, server: Server, brake = true) {
  const tab = await openApp(browser, server.address, brake);
  while (!(await tab.run(`document.querySelector('article') !== null`))) {
    server.release();
    await wait(100);
  }
  return tab;
}

/** Opens the app up to its match list, or the tab that shows another text, which then waits for the server. */
export async function openApp(browser: Chromium, address: string, brake = true, text = '进行中') {
  const tab = await Tab.open(browser, address, { script, brake });
  const skipAd = `document.querySelector('[aria-label="跳过"]')?.click()`;
  await tab.until(`${skipAd} ?? document.body?.innerText.includes('${text}')`);
  return tab;
}
