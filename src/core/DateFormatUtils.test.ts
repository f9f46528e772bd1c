import { beforeEach, expect, test, vi } from 'vitest';
import {
  DateFormatUtils,
  formatedString,
  isInThisYear,
  isInToday,
  isInTommorow,
  nextStartDay,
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
  expect(DateFormatUtils.formatDateString('2024-03-05T08:00:00', 'yyyy-MM-dd HH:mm E')).toBe('2024-03-05 08:00 周二');
  expect(DateFormatUtils.formatDateString('2024-03-05', 'MM/dd HH:mm')).toBe('03/05 00:00');
  for (const text of ['soon', '5', '2026-13-01'])
    expect(() => DateFormatUtils.formatDateString(text, 'HH:mm')).toThrow();
});

test('writes times', () => {
  expect(formatedString(new Date(2024, 2, 5, 7, 8, 9))).toBe('2024-03-05 07:08:09');
  expect(formatedString(nextStartDay(new Date()))).toBe('2025-01-01 00:00:00');
  expect(DateFormatUtils.formatTimeStamp(0)).toBe('');
});
