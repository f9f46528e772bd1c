import { expect, test } from 'vitest';
import { PlanMatchPlaysEntity } from '../plans/PlanMatchPlaysEntity';
import { PlayTypeUtils } from './PlayTypeUtils';

test.each([
  ['2#1001-12345(3_1,1_1)|1004-12345(2_1,3_1)', 0, ['主胜', '平局'], ['2球', '3球']],
  ['2#1002-12345(1:3_1)|1004-12345(7_1)', 1, ['主胜'], ['7球及以上']],
  ['1#1002-12345(-1:0_1,-1:1_1)', -1, ['客胜', '平局'], []],
  ['1#1004-12345(0_1)', 0, [], ['0球']],
  ['0#', 0, [], []],
])('writes and reads %s', (text, line, results, totals) => {
  const guess = { line, results, totals };
  expect(PlayTypeUtils.encodePlayType(12345, guess)).toBe(text);
  expect(PlayTypeUtils.decodePlayType(text)).toEqual(guess);
});

test.each([
  ['2#1002-7(+2:3_2.35,+2:9_10)|1003-7(1:0_8)', { line: 2, results: ['主胜', '未知'], totals: [] }],
  ['1#1004-7(x_1,2_3.60)', { line: 0, results: [], totals: ['2球'] }],
  ['nothing', { line: 0, results: [], totals: [] }],
])('reads what else the server may write: %s', (text, guess) => {
  expect(PlayTypeUtils.decodePlayType(text)).toEqual(guess);
});

const block = (line: string, hit: string) => ({ line, list: ['s', 'p', 'f'].map(i => ({ i, r: i === hit ? 1 : 0 })) });

test.each([
  [1, { playType: 1001, spf: block('0', 's') }, ['主胜']],
  // The only line counts as it is.
  [1, { playType: 1002, rqSpf: [block('-1', 'f')] }, ['客胜']],
  [1, { playType: 1002, rqSpf: [block('+1', 's'), block('+2', 'p')] }, ['主胜']],
  [-1, { playType: 1002, rqSpf: [block('-1', 'p'), block('-2', 'f')] }, ['平局']],
  [0, { playType: 1004, jqs: { list: [{ p: '6' }, { p: '7', r: 1 }] } }, ['7球及以上']],
  [0, { playType: 1004, jqs: { list: [{ p: '0' }] } }, []],
  [0, { playType: 1001 }, []],
  [0, { playType: 1007, dx: [block('2.5', 's')] }, []],
])('a guess at line %d takes of %j the outcome %j', (line, play, outcome) => {
  expect(PlayTypeUtils.decodePlayResult(new PlanMatchPlaysEntity(play), line)).toEqual(outcome);
});
