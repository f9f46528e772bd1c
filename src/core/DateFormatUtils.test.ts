import { beforeEach, expect, test, vi } from 'vitest';
import {
  formatedString,
  isInThisYear,
  isInToday,
  isInTommorow,
  nextStartDay,
  rewriteTime,
  timeAgo,
} from './DateFormatUtils';

beforeEach(() => void vi.useFakeTimers({ now: new Date(2024, 11, 31, 15) }));

test.each([
  [new Date(2024, 11, 31), true, false, true],
  [new Date(2024, 11, 31, 23, 59, 59, 999), true, false, true],
  [new Date(2025, 0, 1), false, true, false],
  [new Date(2025, 0, 2), false, false, false],
])('%s: today %s, tomorrow %s, this year %s', (date, today, tomorrow, year) => {
  expect([isInToday(date), isInTommorow(date), isInThisYear(date)]).toEqual([today, tomorrow, year]);
});

test('reads a text without zone as local time', () => {
  expect(rewriteTime('2024-03-05T08:00:00', 'yyyy-MM-dd HH:mm E')).toBe('2024-03-05 08:00 周二');
  expect(rewriteTime('2024-03-05', 'MM/dd HH:mm')).toBe('03/05 00:00');
  for (const text of ['soon', '5', '2026-13-01']) expect(rewriteTime(text, 'HH:mm')).toBeUndefined();
});

test('writes times', () => {
  expect(formatedString(new Date(2024, 2, 5, 7, 8, 9))).toBe('2024-03-05 07:08:09');
  expect(formatedString(nextStartDay(new Date()))).toBe('2025-01-01 00:00:00');
});

const minute = 60_000;
const hour = 60 * minute;

test.each([
  [59_900, '59秒前'],
  [minute, '1分钟前'],
  [24 * hour - minute, '23小时前'],
  [71 * hour, '2天前'],
  [72 * hour, '12-28 15:00'],
  [-5 * minute, '0秒前'],
])('a time %i ms ago reads %s', (ago, text) => expect(timeAgo(Date.now() - ago)).toBe(text));
