import { autorun } from 'mobx';
import { expect, test, vi } from 'vitest';
import { today } from '../core/today';
import { followDay } from './followDay';

test('another day begins at midnight while the app is on show, and else when it comes back', () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 5, 23, 59, 30) });
  const document = Object.assign(new EventTarget(), { visibilityState: 'visible' });
  vi.stubGlobal('document', document);
  vi.stubGlobal('addEventListener', () => {});
  today.refresh();
  const days: number[] = [];
  autorun(() => days.push(today.date.getDate()));
  followDay();
  // The clock may be ahead of the server's.
  vi.advanceTimersByTime(35_000);
  expect(days).toEqual([5]);
  vi.advanceTimersByTime(10_000);
  expect(days).toEqual([5, 6]);
  document.visibilityState = 'hidden';
  vi.advanceTimersByTime(24 * 3_600_000);
  expect(days).toEqual([5, 6]);
  document.visibilityState = 'visible';
  document.dispatchEvent(new Event('visibilitychange'));
  expect(days).toEqual([5, 6, 7]);
});
