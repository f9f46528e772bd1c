import type { Chromium } from './Chromium.ts';
import { Tab } from './Tab.ts';

/** Lets the page's script reload the list when it likes, as the app does every ten seconds. */
const script = `
  localStorage['morvane.agreePrivacy'] = 'true';
  {
    const start = setInterval;
    globalThis.setInterval = (run, time, ...rest) => {
      if (time === 10_000) globalThis.load = run;
      return start(run, time, ...rest);
    };
  }`;

/** Opens the app up to its match list, which then waits for the server. */
export async function openApp(browser: Chromium, address: string, slowness?: number) {
  const tab = await Tab.open(browser, address, { script, ...(slowness && { slowness }) });
  const skipAd = `document.querySelector('[aria-label="跳过"]')?.click()`;
  await tab.until(`${skipAd} ?? document.body?.innerText.includes('进行中')`);
  return tab;
}
