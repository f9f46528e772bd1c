import type { Fault } from './Fault.ts';

/** What the browser tells of something that has moved although nobody has scrolled. */
interface Shift extends PerformanceEntry {
  hadRecentInput: boolean;
  sources: readonly { node: Node | null; previousRect: DOMRect; currentRect: DOMRect }[];
}

declare global {
  interface Window {
    jumps: Fault[];
    /** Forgets what has jumped until now. */
    beginToLook: () => void;
  }
}

/** Runs in each page from its start: notes what jumps up or down while the user only looks. */
export function noteJumps() {
  /** Less than this still hits what the finger was meant for. */
  const least = 20;
  /** What has just come, nobody has aimed at. */
  const youth = 300;

  /** How high each text on the screen stood when the user began to look. */
  const heights = new Map<Element, number>();
  window.beginToLook = () => {
    window.jumps = [];
    heights.clear();
    for (const text of document.querySelectorAll('[data-phase=open] :not(:has(*), :empty)')) {
      const { x, y } = text.getBoundingClientRect();
      if (x >= 0 && x < innerWidth && y > 0 && y < innerHeight) heights.set(text, y);
    }
  };
  window.beginToLook();

  /** How far an element has moved. The frame of a list may grow or shrink around rows that stay where they are. */
  function distanceOf(element: Element, before: DOMRect, after: DOMRect) {
    if (getComputedStyle(element).overflowY === 'visible') return Math.round(after.y - before.y);
    const row = Array.from(heights.keys()).find(text => element.contains(text) && text.checkVisibility());
    return row ? Math.round(row.getBoundingClientRect().y - heights.get(row)!) : 0;
  }

  // The other clocks of the page are the test's.
  const now = () => Number(document.timeline.currentTime);
  const births = new WeakMap<Node, number>();
  new MutationObserver(changes => {
    for (const { addedNodes } of changes) for (const node of addedNodes) births.set(node, now());
  }).observe(document, { subtree: true, childList: true });

  function ageOf(element: Element, time: number) {
    let youngest = 0;
    for (let at: Node | null = element; at; at = at.parentNode) youngest = Math.max(youngest, births.get(at) ?? 0);
    return time - youngest;
  }

  new PerformanceObserver(list => {
    for (const { startTime, hadRecentInput, sources } of list.getEntries() as Shift[]) {
      if (hadRecentInput) continue;
      for (const { node, previousRect: before, currentRect: after } of sources) {
        const element = node instanceof HTMLElement ? node : node?.parentElement;
        // biome-ignore lint/performance/useDomNodeTextContent: what is hidden jumps unseen
        const text = element?.innerText.trim();
        if (!element?.isConnected || !text || !before.height || !after.height) continue;
        const distance = distanceOf(element, before, after);
        if (Math.abs(distance) < least) continue;
        // What stands on the screen as a whole is no row.
        if (after.height > innerHeight * 0.85 || ageOf(element, startTime) < youth) continue;
        const { x, y, width, height } = after;
        // What the phone itself shows lies outside of the app, and over it.
        const onTop = document.elementFromPoint(x + width / 2, y + height / 2);
        if (onTop && !onTop.contains(element) && !onTop.closest('#app')) continue;
        window.jumps.push({
          what: `jumps: ${text.replace(/\s+/g, ' ').slice(0, 40)} (by ${distance})`,
          where: `${element.localName}.${element.className}`.slice(0, 80),
          box: { x, y, width, height },
        });
        // The others have moved with it.
        break;
      }
    }
  }).observe({ type: 'layout-shift', buffered: true });
}
