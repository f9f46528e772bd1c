import { setTimeout as wait } from 'node:timers/promises';
import type { Chromium } from './Chromium.ts';
import { openList } from './openApp.ts';
import type { Server } from './serve.ts';
import { trace } from './trace.ts';

const rounds = 9;

/** The longest tasks while the page of a match that is being played is brought up to date, in milliseconds. */
export async function pageReload(browser: Chromium, server: Server) {
  const tab = await openList(browser, server);
  await tab.run(`document.querySelector('article button').click()`);
  await wait(3000);
  const longest: number[] = [];
  for (let round = 0; round < rounds; round++) {
    server.playOn();
    const { tasks } = await trace(browser, async () => {
      await tab.run('load()');
      await wait(1000);
    });
    longest.push(Math.max(...tasks.map(({ time }) => time)));
  }
  await tab.close();
  return longest;
}
