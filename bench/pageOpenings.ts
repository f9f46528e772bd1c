import { setTimeout as wait } from 'node:timers/promises';
import type { Chromium } from './Chromium.ts';
import { drawByHand } from './compareLists.ts';
import { openApp, openList } from './openApp.ts';
import type { First, Server } from './serve.ts';
import { slowness, type Tab } from './Tab.ts';
import { type Span, type Task, trace } from './trace.ts';

interface Opening {
  name: string;
  /** The tab that it opens from; without one, the scores. */
  on?: First;
  /** The control that leads to the one to tap, if that isn't there from the start. */
  from?: string;
  tap: string;
  /** Is there once the page is drawn. */
  shows: string;
}

/** The pages whose opening is measured. */
const openings: readonly Opening[] = [
  { name: 'a football match', tap: 'article button', shows: '[data-row], [role=switch]' },
  { name: 'the settings of the list', tap: '[aria-label="设置"]', shows: 'button + button' },
  {
    name: 'the odds of a basketball match',
    from: '[alt="篮球"]',
    tap: 'article button',
    shows: '[data-scroller] button:not([role=tab])',
  },
  { name: 'an article', on: 'news', tap: '[data-row] .card > button', shows: '.html-text p' },
  { name: 'a league', on: 'data', from: '[alt="数据"]', tap: 'li button', shows: '[data-scroller] button' },
  { name: 'a team', from: 'article button', tap: 'button:has(> .network-image)', shows: '[data-scroller] section' },
  { name: 'an expert', on: 'experts', tap: 'li > button', shows: 'svg text' },
];

/** What tells that a tab has been drawn. */
const texts = { news: '置顶', experts: '专家榜', data: '数据' };

/** How often each page is opened for the first time since the start of the app, and then again. */
const starts = 7;
const visits = 2;
/** What a reply takes in a good mobile network. */
const latency = 100;

const pageCount = `document.querySelectorAll('[data-phase]').length`;

/**
 * How long the user waits for the app itself, from a tap to the drawn page, in milliseconds. What it does while it waits
 * for the server anyway, such as drawing the frame of the page, keeps nobody waiting.
 */
export async function pageOpenings(browser: Chromium, server: Server) {
  const measured: { name: string; first: number[]; later: number[]; byHand: number[] }[] = [];
  for (const { name, on = 'scores', from, tap, shows } of openings) {
    server.startWith(on);
    const first: number[] = [];
    const later: number[] = [];
    const byHand: number[] = [];
    for (let start = 0; start < starts; start++) {
      const tab = await (on === 'scores'
        ? openList(browser, server, false)
        : openApp(browser, server.address, false, texts[on]));
      server.slowDown(latency / slowness);
      if (from) {
        await tab.until(`${onScreen(from)} !== undefined`);
        await tab.run(`${onScreen(from)}.click()`);
      }
      // The user looks at the list before the first tap.
      await wait(2500);
      const count = await tab.run(pageCount);
      for (let visit = 0; visit <= visits; visit++) {
        // What the list has asked for meanwhile is drawn before the tap.
        server.release();
        await wait(1000);
        // To look for it is no work of the app.
        await tab.until(`(globalThis.control = ${onScreen(tap)}) !== undefined`);
        const { tasks, questions } = await trace(browser, () => open(tab, shows));
        (visit ? later : first).push(slowness * workOutside(questions, tasks));
        await tab.run('history.back()');
        await tab.until(`${pageCount} === ${count}`);
      }
      server.slowDown(0);
      await tab.close();
      byHand.push(await drawByHand(browser, server));
    }
    measured.push({ name, first, later, byHand });
  }
  server.startWith('scores');
  return measured;
}

/** Taps, and waits for the frame that shows the page. */
const open = (tab: Tab, shows: string) =>
  tab.run(`new Promise(resolve => {
    const count = ${pageCount};
    const look = () => {
      const page = [...document.querySelectorAll('[data-phase]')].at(-1);
      if (${pageCount} === count || !page.querySelector('${shows}')) return;
      drawn.disconnect();
      performance.mark('found');
      requestAnimationFrame(() => setTimeout(() => {
        performance.mark('over');
        resolve();
      }));
    };
    const drawn = new MutationObserver(look);
    drawn.observe(document.body, { subtree: true, childList: true });
    control.click();
  })`);

/** The first of these controls that isn't in a tab beside the screen. */
const onScreen = (selector: string) => `[...document.querySelectorAll('${selector}')].find(control => {
  const { left, width } = control.getBoundingClientRect();
  return width > 0 && left >= 0 && left < innerWidth;
})`;

/** The work of tasks, apart from the times when an answer was on its way. */
function workOutside(questions: readonly Span[], tasks: readonly Task[]) {
  const answered = questions.toSorted((a, b) => a.start - b.start);
  let work = 0;
  for (const { start, end, time } of tasks) {
    let free = 0;
    let from = start;
    for (const question of answered) {
      free += Math.max(0, Math.min(question.start, end) - from);
      from = Math.max(from, question.end);
    }
    free += Math.max(0, end - from);
    work += end > start ? (time * free) / (end - start) : 0;
  }
  return work;
}
