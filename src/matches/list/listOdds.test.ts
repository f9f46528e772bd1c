import { expect, test } from 'vitest';
import { ListOddsEntity } from '../ListOddsEntity';
import { listOdds, zqPlays } from './listOdds';

const prices = (...pairs: string[]) => JSON.stringify(pairs.map(pair => ({ i: pair[0], o: pair.slice(1) })));
const live = { o1: prices('s1', 'p2', 'f3'), o2: prices('s4', 'p5', 'f6') };
const odds = [
  { p: 1007, c: 8, l: '2.5', o2: prices('d0.9', 'x1.0') },
  { p: 1001, c: 8, ...live },
  { p: 1001, c: 9, ...live },
  { p: 1006, c: 8, o2: prices('s0.8', 'f1.1') },
].map(cell => new ListOddsEntity(cell));

test.each([
  [{}, '4 5 6 | 0.8  1.1 | 0.9 2.5 1.0'],
  [{ types: [2, 0] }, '4 5 6 | 0.9 2.5 1.0'],
  [{ live: false }, '1 2 3'],
  [{ company: 7 }, ''],
])('%j shows %j', (choice, expected) => {
  const shown = listOdds(odds, zqPlays, { company: 8, types: [0, 1, 2], live: true, ...choice });
  expect(shown.map(({ texts }) => texts.map(({ text }) => text).join(' ')).join(' | ')).toBe(expected);
});

test.each([null, '', '{', '{}', 'null', '[]', '[null]', prices('s1')])('leaves out the odds %j', o2 => {
  const cell = new ListOddsEntity({ p: 1001, c: 8, o2 });
  expect(listOdds([cell], zqPlays, { company: 8, types: [0], live: true })).toEqual([]);
});
