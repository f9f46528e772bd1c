import { setTimeout as wait } from 'node:timers/promises';
import type { Chromium } from './Chromium.ts';
import { openApp } from './openApp.ts';
import type { Server } from './serve.ts';
import { Tab } from './Tab.ts';

const rounds = 4;
const reloads = 5;

/** The cells of the list on show; those of the other lists lie beside the screen. */
const cells = `[...document.querySelectorAll('article')].filter(cell => cell.getBoundingClientRect().left === 8)`;
const text = `${cells}.map(cell => cell.innerText).join()`;

/** Milliseconds of work on the page's thread. */
class Figures {
  readonly first: number[] = [];
  readonly reload: number[] = [];
  readonly longestTask: number[] = [];

  /** Measures the first drawing of a list, and some reloads. Gives what the list showed at first. */
  async take(tab: Tab, server: Server) {
    await server.isAsked();
    await wait(1000);
    this.first.push((await tab.measure(server.release)).time);
    const shown: string = await tab.run(text);
    for (let i = 0; i < reloads; i++) {
      server.change();
      await tab.run('void load()');
      await server.isAsked();
      await wait(300);
      const { time, longest } = await tab.measure(server.release);
      this.reload.push(time);
      this.longestTask.push(longest);
    }
    return shown;
  }
}

/** Measures the app's list and the one that was written by hand in turns, so that both meet the same machine. */
export async function compareLists(browser: Chromium, server: Server) {
  const app = new Figures();
  const byHand = new Figures();
  for (let round = 0; round < rounds; round++) {
    const appTab = await openApp(browser, server.address);
    await app.take(appTab, server);
    const expected = await appTab.run(text);
    const count = await appTab.run(`${cells}.length`);
    const height = await appTab.run(`${cells}[0].closest('[data-scroller]').clientHeight`);
    await appTab.close();

    const handTab = await Tab.open(browser, `${server.address}byHand?cells=${count}&height=${height}`);
    const shown = await byHand.take(handTab, server);
    await handTab.close();
    if (shown !== expected) throw new Error(`The lists differ. The app:\n${expected}\n\nBy hand:\n${shown}`);
  }
  return { app, byHand };
}
