import { expect, test } from 'vitest';
import { LeagueEntity } from '../LeagueEntity';
import { letterGroups } from './letterGroups';

test('leagues stand by their letters, the hot ones first and those without a name last', () => {
  const names = ['英超', '西甲', null, '重庆联', '澳超', '3人篮球', '韩国杯', '成都联'];
  const leagues = names.map((leagueName, leagueId) => new LeagueEntity({ leagueId, leagueName }));
  const groups = letterGroups(leagues, new Set([0]));
  expect(groups.map(({ indexTag, leagues }) => [indexTag, ...leagues.map(league => league.leagueName)])).toEqual([
    ['★', '英超'],
    ['3', '3人篮球'],
    ['A', '澳超'],
    ['C', '重庆联', '成都联'],
    ['H', '韩国杯'],
    ['X', '西甲'],
    ['#', null],
  ]);
});
