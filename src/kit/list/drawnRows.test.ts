import { expect, test } from 'vitest';
import { coverScreen, followRows } from './drawnRows';

const range = (from: number, to: number) => Array.from({ length: to - from }, (_, i) => from + i);

const drawn = { keys: range(0, 100), from: 50, count: 5 };

test.each([
  ['rows came above', [...range(-30, 0), ...range(0, 100)], 80],
  ['one of the rows went to the end', [...range(0, 50), ...range(51, 100), 50], 49],
  ['all rows are others', range(500, 600), 50],
  ['few rows are left', range(0, 3), 0],
])('the same rows stay drawn when %s', (_, keys, from) => {
  expect(followRows(drawn, keys)).toEqual({ keys, from, count: 5 });
});

test.each([
  ['is covered', -250, 8, drawn.from, 8],
  ['has scrolled up a row', -100, 8, 49, 9],
  ['has jumped far down', -4000, 8, 85, 10],
  ['has jumped far up', 4500, 8, 3, 10],
])('the rows around a screen that %s are drawn', (_, top, count, from, drawnCount) => {
  const cover = coverScreen({ ...drawn, count }, { top, end: top + count * 100 }, 300, () => 100);
  expect([cover.from, cover.count]).toEqual([from, drawnCount]);
  // What was drawn is covered: drawing must come to rest.
  const start = top + (cover.from - drawn.from) * 100;
  expect(coverScreen(cover, { top: start, end: start + cover.count * 100 }, 300, () => 100)).toBe(cover);
});
