import { startChromium } from './Chromium.ts';
import { compareLists } from './compareLists.ts';
import { fingerTasks } from './fingerTasks.ts';
import { firstScripts } from './firstScripts.ts';
import { heapGrowth } from './heapGrowth.ts';
import { pageOpenings } from './pageOpenings.ts';
import { pageReload } from './pageReload.ts';
import { serve } from './serve.ts';

/** How much of the time that the list written by hand takes the app may need: for that list, and to open a page. */
const share = 0.8;

/**
 * What the list written by hand takes on a good day of the machine on which the limits in milliseconds were set. The same
 * code can take twice as long a minute later, and the list then does so, too.
 */
const goodDay = 150;

const median = (values: readonly number[]) => values.toSorted((a, b) => a - b)[values.length >> 1]!;

/** Prints a figure with its limit, and lets the run fail when it is above. */
function report(name: string, value: number, limit: number, unit: string, details = '') {
  const isFine = value <= limit;
  if (!isFine) process.exitCode = 1;
  const text = (number: number) => `${Number(number.toFixed(2))}${unit}`;
  console.log(`${isFine ? '✓' : '✗'} ${name}: ${value ? text(value) : 'none'}, at most ${text(limit)}${details}`);
}

console.log('Measuring for about ten minutes, on a phone four times as slow as this machine …\n');
const server = await serve();
const browser = await startChromium(server.socketPort!);
try {
  const { app, byHand } = await compareLists(browser, server);
  const compare = (name: string, ours: number, theirs: number) =>
    report(name, ours / theirs, share, ' ×', ` (${ours.toFixed()} ms, written by hand ${theirs.toFixed()} ms)`);

  compare('First drawing of 1,000 matches', median(app.first), median(byHand.first));
  compare('Reload with 5 % of them changed', median(app.reload), median(byHand.reload));
  report('Longest task in a reload', median(app.longestTask), 50, ' ms');
  for (const first of ['news', 'scores'] as const) {
    const scripts = await firstScripts(browser, server, first);
    report(`Scripts until the first ${first} stand`, scripts.size, 150, ' KB', ` (${scripts.count} files)`);
  }
  report('Heap after opening a page 50 times', await heapGrowth(browser, server), 250, ' KB more');

  const openings = await pageOpenings(browser, server);
  for (const { name, first, later, byHand } of openings) {
    const details = ` (${median(first).toFixed()} ms, later ${median(later).toFixed()} ms)`;
    report(`Waiting for the app until ${name} is first drawn`, median(first) / median(byHand), share, ' ×', details);
  }
  report('Longest task while the page of a match reloads', median(await pageReload(browser, server)), 50, ' ms');

  // A frame, on a good day.
  const frame = 16 * Math.max(1, median(openings.flatMap(({ byHand }) => byHand)) / goodDay);
  for (const [name, tasks] of await fingerTasks(browser)) {
    const details = ` (at worst ${Math.max(...tasks).toFixed()} ms)`;
    report(`Longest task while a finger ${name}`, median(tasks), frame, ' ms', details);
  }
} finally {
  await browser.close();
  await server.close();
}
