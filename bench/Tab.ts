import { setTimeout as wait } from 'node:timers/promises';
import type { Chromium } from './Chromium.ts';

const phone = { width: 390, height: 844, deviceScaleFactor: 3, mobile: true };

/** How much slower the phone is than this machine. */
export const slowness = 4;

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
    await tab.send('Emulation.setDeviceMetricsOverride', phone);
    await tab.send('Emulation.setCPUThrottlingRate', { rate: brake ? slowness : 1 });
    await tab.send('Page.addScriptToEvaluateOnNewDocument', { source: script });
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
