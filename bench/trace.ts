import type { Chromium } from './Chromium.ts';

// biome-ignore lint/suspicious/noExplicitAny: a trace has events of all kinds
type Event = any;

/** Something between two times, in milliseconds. */
export interface Span {
  start: number;
  end: number;
}

/** What a thread did at a stretch. */
export interface Task extends Span {
  /** How long it has worked: time that other programs take does not count. */
  time: number;
}

/**
 * Watches the threads of pages during an action: only a trace tells of tasks as short as a frame. A page may say by the
 * mark "over" when it has ended there: it works on until that is known here. By the mark "found" it says that what it
 * has waited for is there: the answers that come later weren't needed for that.
 */
export async function trace(browser: Chromium, act: () => Promise<void>) {
  const events: Event[] = [];
  const ended = new Promise<void>(resolve => {
    browser.listeners.add(function listen({ method, params }) {
      if (method === 'Tracing.dataCollected') events.push(...params.value);
      if (method !== 'Tracing.tracingComplete') return;
      browser.listeners.delete(listen);
      resolve();
    });
  });
  const includedCategories = [
    '__metadata',
    'blink.user_timing',
    'devtools.timeline',
    'disabled-by-default-devtools.timeline',
  ];
  await browser.send('Tracing.start', { traceConfig: { includedCategories } });
  await act();
  await browser.send('Tracing.end');
  await ended;

  const pages = events.filter(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain');
  const isPage = ({ pid, tid }: Event) => pages.some(page => page.pid === pid && page.tid === tid);
  const timeOf = (mark: string) =>
    events.find(({ name, cat }) => name === mark && cat === 'blink.user_timing')?.ts ?? Infinity;
  const over = timeOf('over');
  const tasks = events
    .filter(event => event.name === 'RunTask' && event.ts < over && isPage(event))
    .map(({ ts, dur, tdur = 0 }): Task => ({ start: ts / 1000, end: (ts + dur) / 1000, time: tdur / 1000 }));
  const found = timeOf('found') / 1000;
  const drawing = tasks.find(({ start, end }) => start <= found && found < end)?.start ?? Infinity;
  return { tasks, questions: questionsIn(events).filter(({ end }) => end < drawing) };
}

/** The questions to the server, from their sending until their answer has come. */
function questionsIn(events: readonly Event[]) {
  const finished = new Map(
    events.filter(({ name }) => name === 'ResourceFinish').map(({ ts, args }) => [args.data.requestId, ts / 1000]),
  );
  return events
    .filter(({ name, args }) => name === 'ResourceSendRequest' && args.data.requestMethod === 'POST')
    .map(({ ts, args }): Span => ({ start: ts / 1000, end: finished.get(args.data.requestId) ?? Infinity }));
}
