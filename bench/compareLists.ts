import { setTimeout as wait } from 'node:timers/promises';
import type { Chromium } from './Chromium.ts';
import { openApp } from './openApp.ts';
import type { Server } from './serve.ts';
import { slowness, Tab } from './Tab.ts';
import { trace } from './trace.ts';

const rounds = 7;
const reloads = 5;

/** The cells of the list on show; those of the other lists lie beside the screen. */
const cells = `[...document.querySelectorAll('article')].filter(cell => cell.getBoundingClientRect().left === 8)`;
const text = `${cells}.map(cell => cell.innerText).join()`;

/** Waits for the frame that shows another text in the list. */
const isPainted = `new Promise(resolve => {
  const read = () => [...document.querySelectorAll('article')].map(cell => cell.textContent).join();
  const before = read();
  const changes = new MutationObserver(() => {
    if (read() === before) return;
    changes.disconnect();
    requestAnimationFrame(() => setTimeout(() => {
      performance.mark('over');
      resolve();
    }));
  });
  changes.observe(document.body, { subtree: true, childList: true, characterData: true });
})`;

/** Milliseconds of work on the page's thread, from the server's answer to the frame that shows it. */
class Figures {
  readonly first: number[] = [];
  readonly reload: number[] = [];
  readonly longestTask: number[] = [];

  constructor(
    private readonly browser: Chromium,
    private readonly server: Server,
  ) {}

  /** Measures the first drawing of a list, and some reloads. Gives what the list showed at first. */
  async take(tab: Tab) {
    await this.takeFirst(tab);
    // What the app fetches once the list stands is no part of a reload.
    await wait(3000);
    const shown: string = await tab.run(text);
    for (let i = 0; i < reloads; i++) {
      this.server.change();
      await tab.run('void load()');
      await this.server.isAsked();
      await wait(300);
      const times = await this.#draw(tab);
      this.reload.push(sum(times));
      this.longestTask.push(Math.max(...times));
    }
    return shown;
  }

  async takeFirst(tab: Tab) {
    await this.server.isAsked();
    await wait(1000);
    this.first.push(sum(await this.#draw(tab)));
  }

  async #draw(tab: Tab) {
    const { tasks } = await trace(this.browser, async () => {
      const painted = tab.run(isPainted);
      // The page watches before the answer comes.
      await tab.run('0');
      this.server.release();
      await painted;
    });
    return tasks.map(({ time }) => slowness * time);
  }
}

const sum = (times: readonly number[]) => times.reduce((a, b) => a + b, 0);

const openByHand = (browser: Chromium, server: Server, cells: number, height: number) =>
  Tab.open(browser, `${server.address}byHand?cells=${cells}&height=${height}`, { brake: false });

/** How long the list that was written by hand takes now: the speed of the machine changes within minutes. */
export async function drawByHand(browser: Chromium, server: Server) {
  const figures = new Figures(browser, server);
  const tab = await openByHand(browser, server, 7, 708);
  await figures.takeFirst(tab);
  await tab.close();
  return figures.first[0]!;
}

/** Measures the app's list and the one that was written by hand in turns, so that both meet the same machine. */
export async function compareLists(browser: Chromium, server: Server) {
  const app = new Figures(browser, server);
  const byHand = new Figures(browser, server);
  for (let round = 0; round < rounds; round++) {
    const appTab = await openApp(browser, server.address, false);
    await app.take(appTab);
    const expected = await appTab.run(text);
    const count = await appTab.run(`${cells}.length`);
    const height = await appTab.run(`${cells}[0].closest('[data-scroller]').clientHeight`);
    await appTab.close();

    const handTab = await openByHand(browser, server, count, height);
    const shown = await byHand.take(handTab);
    await handTab.close();
    if (shown !== expected) throw new Error(`The lists differ. The app:\n${expected}\n\nBy hand:\n${shown}`);
  }
  return { app, byHand };
}
