import { expect, test, vi } from 'vitest';
import { NewsMatchEntity } from './NewsMatchEntity';

test.each([
  ['2026-06-10T20:30:00', '今天 20:30'],
  ['2026-06-11 03:00:00', '明天 03:00'],
  ['2026-06-11T00:00:00', '06-11 00:00'],
  ['2026-06-10T00:00:00', '06-10 00:00'],
  ['2026-12-01T19:35:00', '12-01 19:35'],
  ['2025-12-31T19:35:00', '2025-12-31 19:35'],
  ['待定', null],
  [null, null],
])('a match at %s is told as %s', (matchDate, told) => {
  vi.useFakeTimers({ now: new Date('2026-06-10T15:00:00') });
  expect(new NewsMatchEntity({ matchDate }).getMatchDateDesc).toBe(told);
});
