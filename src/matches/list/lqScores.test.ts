import { expect, test } from 'vitest';
import { LqListEntity } from '../LqListEntity';
import { hasScore, leader, periodScores } from './lqScores';

const board = { homeOne: '21', homeTwo: '22', homeThree: '23', homeFour: '24', homeOt: '9' };

test.each([
  [{ needPeriod: 4, periodCount: 4 }, ['21', '22', '23', '24', '']],
  [{ needPeriod: 5, periodCount: 4 }, ['21', '22', '23', '24', '9']],
  [{ needPeriod: 2, periodCount: 2 }, ['21', '22', '', '', '']],
  [{ needPeriod: 3, periodCount: 2 }, ['21', '22', '', '', '9']],
  [{ needPeriod: 2, periodCount: 4 }, ['21', '22', '', '', '']],
  [{}, ['', '', '', '', '']],
  [{ needPeriod: 5, periodCount: 4, appMatchScore: { homeOne: '21' } }, ['21', '', '', '', '']],
  [{ needPeriod: 4, periodCount: 4, appMatchScore: null }, ['', '', '', '', '']],
])('%j has the periods %j', (match, scores) => {
  expect(periodScores(new LqListEntity({ appMatchScore: board, ...match }), 'home')).toEqual(scores);
});

test('a score counts from the first quarter to the end, and in an abandoned match', () => {
  const statuses = Array.from({ length: 17 }, (_, statusId) => new LqListEntity({ statusId }));
  expect(statuses.filter(hasScore).map(match => match.statusId)).toEqual([2, 3, 4, 5, 6, 7, 8, 9, 10, 14]);
});

test.each([
  ['99', '98', 'home'],
  ['98', '101', 'away'],
  ['98', '98', null],
  [null, '2', 'away'],
])('at %s to %s %s leads', (homeScore, awayScore, side) => {
  expect(leader(new LqListEntity({ homeScore, awayScore }))).toBe(side);
});
