import { setTimeout as wait } from 'node:timers/promises';
import type { Chromium } from './Chromium.ts';

const phone = { width: 390, height: 844, deviceScaleFactor: 3, mobile: true };

/** How much slower the phone is than this machine. */
export const slowness = 4;

/** Keeps the longest task that blocks the page for more than 50 ms. */
const watchTasks = `
  globalThis.longestTask = 0;
  new PerformanceObserver(list => {
    for (const { duration } of list.getEntries()) longestTask = Math.max(longestTask, duration);
  }).observe({ type: 'longtask' });`;

/** A tab as on a phone. */
export class Tab {
  private constructor(
    private readonly browser: Chromium,
    private readonly id: string,
    private readonly session: string,
  ) {}

  /**
   * Opens an address on a slow phone. The script runs before the page's. The browser's brake adds too much of its own to
   * tasks as short as a frame: where those are measured, it is off, and their times are multiplied.
   */
  static async open(browser: Chromium, url: string, { brake = true, script = '' } = {}) {
    const { targetId } = await browser.send('Target.createTarget', { url: 'about:blank' });
    const { sessionId } = await browser.send('Target.attachToTarget', { targetId, flatten: true });
    const tab = new Tab(browser, targetId, sessionId);
    await tab.send('Page.enable');
    // Time that other programs take does not count.
    await tab.send('Performance.enable', { timeDomain: 'threadTicks' });
    await tab.send('Emulation.setDeviceMetricsOverride', phone);
    await tab.send('Emulation.setCPUThrottlingRate', { rate: brake ? slowness : 1 });
    await tab.send('Page.addScriptToEvaluateOnNewDocument', { source: watchTasks + script });
    await tab.send('Page.navigate', { url });
    return tab;
  }

  send(method: string, params?: object) {
    return this.browser.send(method, params, this.session);
  }

  /** Gives what an expression gives, or what its promise brings. */
  async run(expression: string) {
    const options = { expression, returnByValue: true, awaitPromise: true };
    const { result, exceptionDetails } = await this.send('Runtime.evaluate', options);
    if (exceptionDetails) throw new Error(`${expression}: ${exceptionDetails.exception?.description}`);
    return result.value;
  }

  /** Waits until an expression gives something true. */
  async until(expression: string) {
    for (let tries = 0; tries < 1500; tries++) {
      const value = await this.run(expression);
      if (value) return value;
      await wait(20);
    }
    throw new Error(`This never came: ${expression}`);
  }

  /** How long the page works after an action: script, style, layout and painting, in milliseconds. */
  async measure(act: () => void) {
    await this.run('longestTask = 0');
    const start = await this.#worked();
    act();
    let before: number;
    let now = start;
    // On a busy machine it takes longer.
    do {
      before = now;
      await wait(1500);
      now = await this.#worked();
    } while (now - before > 300);
    return { time: now - start, longest: (await this.run('longestTask')) as number };
  }

  async #worked() {
    const { metrics } = await this.send('Performance.getMetrics');
    return metrics.find(({ name }: { name: string }) => name === 'TaskDuration').value * 1000;
  }

  /** What the page holds once all rubbish is gone. */
  async heap() {
    await this.send('HeapProfiler.collectGarbage');
    const { usedSize } = await this.send('Runtime.getHeapUsage');
    return usedSize as number;
  }

  close() {
    return this.browser.send('Target.closeTarget', { targetId: this.id });
  }
}
