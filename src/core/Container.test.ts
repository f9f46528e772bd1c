import { autorun } from 'mobx';
import { expect, test, vi } from 'vitest';
import { Controller, container } from './Container';

declare module './Container' {
  interface Registry {
    Probe: Probe;
  }
}

class Probe extends Controller {
  readonly calls: string[] = [];
  override onInit = () => this.calls.push('init');
  override onReady = () => this.calls.push('ready');
  override onClose = () => this.calls.push('close');
}

const put = (tag?: string, signal?: AbortSignal) => container.put('Probe', () => new Probe(), { tag, signal });

test('keeps one controller for each name and tag until it is removed', () => {
  vi.useFakeTimers();
  const first = put('5');
  expect(put('5')).toBe(first);
  expect(put('6')).not.toBe(first);
  expect(container.find('Probe', '5')).toBe(first);
  vi.runAllTimers();

  container.remove('Probe', '5');
  expect(first.calls).toEqual(['init', 'ready', 'close']);
  expect(first.signal.aborted).toBe(true);
  expect(container.tryFind('Probe', '5')).toBeUndefined();
  expect(() => container.find('Probe', '5')).toThrow('Probe');
});

test('closes a controller with its page, but not its successor', () => {
  const page = new AbortController();
  const first = put('7', page.signal);
  container.remove('Probe', '7');
  const second = put('7');

  page.abort();
  expect(first.calls).toEqual(['init', 'close']);
  expect(container.find('Probe', '7')).toBe(second);
});

test('a controller for a page that has closed is closed as well', () => {
  const page = new AbortController();
  page.abort();
  expect(put('8', page.signal).signal.aborted).toBe(true);
  expect(container.tryFind('Probe', '8')).toBeUndefined();
});

test('who looks for a controller learns when it comes and goes', async () => {
  const seen: boolean[] = [];
  const stop = autorun(() => seen.push(!!container.tryFind('Probe', '9')));
  put('9');
  await Promise.resolve();
  container.remove('Probe', '9');
  await Promise.resolve();
  stop();
  expect(seen).toEqual([false, true, false]);
});
