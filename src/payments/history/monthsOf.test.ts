/*
 * Checks monthsOf on times that run backwards until the last one.
 */
import { expect, test } from 'vitest';
import { CoinRecordEntity } from './CoinRecordEntity';
import { monthsOf } from './monthsOf';

test('groups by month, and a month that comes back anew', () => {
  const times = ['2024-05-31T23:59:59', '2024-05-01', null, '2024-04-30', '2023-04-30', '2024-05-02'];
  const months = monthsOf(times.map(createTime => new CoinRecordEntity({ createTime })));
  expect(months.map(({ title, rows }) => [title, rows.length])).toEqual([
    ['2024年5月', 3],
    ['2024年4月', 1],
    ['2023年4月', 1],
    ['2024年5月', 1],
  ]);
  // Two groups are titled 2024年5月; the index in front, 0 for one and 3 for the other, keeps their
  // keys apart.
  expect(new Set(months.map(({ key }) => key)).size).toBe(4);
});
