import { readFileSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import { gzipSync } from 'node:zlib';
import type { Chromium } from './Chromium.ts';
import { openApp } from './openApp.ts';
import type { Server } from './serve.ts';

/** The scripts that the app loads until the first scores or news stand, and their size in KB as they travel. */
export async function firstScripts(browser: Chromium, server: Server, first: 'scores' | 'news') {
  server.startWith(first);
  server.holdNews(true);
  // The scores and news wait until somebody lets them go. Whatever loads meanwhile, they need or must wait for.
  const tab = await openApp(browser, server.address, false, first === 'news' ? '头条' : undefined);
  await wait(2000);
  const loaded: string[] = await tab.run(`performance.getEntriesByType('resource').map(entry => entry.name)`);
  await tab.close();
  server.startWith('scores');
  server.holdNews(false);
  const files = new Set(loaded.map(address => new URL(address).pathname).filter(path => path.endsWith('.js')));
  const sizes = Array.from(files, file => gzipSync(readFileSync(`dist${file}`)).length / 1000);
  return { count: files.size, size: sizes.reduce((a, b) => a + b) };
}
