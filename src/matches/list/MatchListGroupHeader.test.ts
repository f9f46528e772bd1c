import { expect, test, vi } from 'vitest';
import { groupTitle } from './MatchListGroupHeader';

test.each([
  ['2026-03-05T00:00', '今天 03/05 周四'],
  ['2026-03-06T00:00', '03/06 周五'],
  ['2025-03-05T12:00', '03/05 周三'],
  ['1999-01-01T00:00', '已结束'],
])('the header of %s reads %s', (date, title) => {
  vi.setSystemTime(new Date('2026-03-05T23:59'));
  expect(groupTitle(new Date(date))).toBe(title);
});
