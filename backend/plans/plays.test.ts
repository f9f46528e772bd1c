import { expect, test } from 'vitest';
import { playOf } from './plays.ts';
import { choiceName } from './texts.ts';

const score = (home: number, away: number, half: readonly [number, number] = [0, 0]) => ({
  home,
  away,
  half: () => half,
});

test.each([
  [1001, score(2, 1), 0, 's'],
  [1001, score(1, 1), 0, 'p'],
  [1002, score(2, 1), -1, 'p'],
  [1002, score(0, 0), 1, 's'],
  [1004, score(5, 4), 0, 't7'],
  [1005, score(2, 1, [0, 1]), 0, 'fs'],
  [1006, score(1, 0), -1, undefined],
  [1006, score(1, 0), -1.25, 'f'],
  [1007, score(2, 1), 2.5, 'd'],
  [1007, score(2, 1), 3, undefined],
  [2001, score(98, 101), 0, 'f'],
  [2002, score(98, 101), 3.5, 's'],
  [2003, score(98, 101), 199.5, 'x'],
] as const)('play %i tells what has come true', (code, result, line, option) => {
  expect(playOf(code).outcome(result, line)).toBe(option);
});

test.each([
  ['s', '-0.25', '主队(-0.25)'],
  ['f', '-0.25', '客队(+0.25)'],
  ['f', '+1', '客队(-1)'],
  ['f', '0', '客队(0)'],
])('tells an Asian handicap for the team that is picked: %s at %s', (key, line, name) => {
  const offer = { line } as Parameters<typeof choiceName>[1]['offer'];
  expect(choiceName(playOf(1006), { key, offer })).toBe(name);
});
