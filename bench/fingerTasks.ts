import { setTimeout as wait } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { preview } from 'vite';
import type { Chromium } from './Chromium.ts';
import { slowness, Tab } from './Tab.ts';
import { trace } from './trace.ts';

interface Gesture {
  /** Its name on the kit page. */
  sample: string;
  /** Two points: x, y, x and y. */
  path: readonly [number, number, number, number];
  /** Whether every second one goes back. */
  thereAndBack?: boolean;
}

const gestures: Readonly<Record<string, Gesture>> = {
  'swipes between tabs': { sample: 'TabBar and Pager', path: [330, 400, 60, 400], thereAndBack: true },
  'pulls a list': { sample: 'TabBar and Pager', path: [195, 150, 195, 430] },
  'folds a header': { sample: 'NestedTabs', path: [195, 550, 195, 250], thereAndBack: true },
};

const rounds = 7;
const steps = 20;

/** The longest tasks on the page's thread while a finger moves, in ms, of each gesture. */
export async function fingerTasks(browser: Chromium) {
  process.env.WS_PORT = '0';
  const configFile = fileURLToPath(new URL('../kit/vite.config.ts', import.meta.url));
  const server = await preview({ configFile, preview: { port: 0 }, logLevel: 'error' });
  const address = server.resolvedUrls!.local[0]!;
  const measured: [name: string, longest: number[]][] = [];
  for (const [name, gesture] of Object.entries(gestures)) {
    measured.push([name, await longestTasks(browser, `${address}?${encodeURIComponent(gesture.sample)}`, gesture)]);
  }
  await server.close();
  return measured;
}

async function longestTasks(browser: Chromium, url: string, { path, thereAndBack }: Gesture) {
  const tab = await Tab.open(browser, url, { brake: false });
  await tab.until(`document.readyState === 'complete' && document.querySelector('p') !== null`);
  const longest: number[] = [];
  for (let round = 0; round < rounds; round++) {
    // The page rests between the gestures.
    await wait(2000);
    const { tasks } = await trace(browser, () => move(tab, path, !!thereAndBack && round % 2 === 1));
    longest.push(slowness * Math.max(...tasks.map(({ time }) => time)));
  }
  await tab.close();
  return longest;
}

/** Moves a finger for a third of a second, as often as a screen reports it. */
async function move(tab: Tab, [x, y, toX, toY]: Gesture['path'], back: boolean) {
  const put = (type: string, step: number) => {
    const part = (back ? steps - step : step) / steps;
    const point = { x: x + (toX - x) * part, y: y + (toY - y) * part };
    return tab.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [point] });
  };
  await put('touchStart', 0);
  for (let step = 1; step <= steps; step++) {
    void put('touchMove', step);
    await wait(16);
  }
  await put('touchEnd', steps);
}
