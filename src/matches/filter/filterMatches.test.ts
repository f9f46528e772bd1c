import { expect, test } from 'vitest';
import { LeagueListEntity } from '../LeagueEntity';
import { LqListEntity } from '../LqListEntity';
import { basketballLists } from '../sports/basketballLists';
import { footballLists } from '../sports/footballLists';
import type { MatchRow, MatchSport } from '../sports/MatchSport';
import { ZqListEntity } from '../ZqListEntity';
import {
  everything,
  type FilterChoice,
  type QuickFilter,
  quickFilterOf,
  withKind,
  withLeague,
  withLeagues,
  withoutLeagues,
  withQuickFilter,
} from './FilterChoice';
import { filterMatches, listLeagues } from './filterMatches';

const known = new LeagueListEntity({ hotList: [{ leagueId: 1 }, { leagueId: 2 }], level1List: [{ leagueId: 1 }] });
const zq: MatchSport = { ...footballLists, leagues: () => known };
const lq: MatchSport = { ...basketballLists, leagues: () => known };

const footballMatches: MatchRow[] = [
  { id: 1, leagueId: 1, jcMatchNo: '周一001', intelligence: 1, planCnt: 0 },
  { id: 2, leagueId: 1, dcMatchNo: '7', intelligence: 0, planCnt: 3 },
  { id: 3, leagueId: 2, jcMatchNo: '', sfcMatchNo: '1' },
  { id: 4, leagueId: 3, intelligence: 0, planCnt: 1 },
  { id: 5 },
].map(match => new ZqListEntity(match));

const basketballMatches: MatchRow[] = [
  { id: 1, leagueId: 1, jcNo: '301' },
  { id: 2, leagueId: 1, jcNo: '' },
  { id: 3, leagueId: 2 },
  { id: 4, leagueId: 3, jcNo: '302' },
].map(match => new LqListEntity(match));

const shown = (choice: FilterChoice, sport = zq) =>
  filterMatches(sport === zq ? footballMatches : basketballMatches, choice, sport).map(match => match.id);

const quick = (filter: QuickFilter, sport = zq) => withQuickFilter(everything, filter, sport);

test.each<[QuickFilter, number[], number[]]>([
  ['all', [1, 2, 3, 4, 5], [1, 2, 3, 4]],
  ['yiji', [1, 2, 5], [1, 2]],
  // A football match needs its own number; a basketball league counts with all of its matches.
  ['jingcai', [1, 3], [1, 2, 4]],
  ['qingbao', [1, 3, 5], [1, 2, 3, 4]],
  ['guandian', [2, 3, 4, 5], [1, 2, 3, 4]],
])('the quick filter %s leaves football %j and basketball %j, and is told as itself', (filter, zqIds, lqIds) => {
  expect([shown(quick(filter)), shown(quick(filter, lq), lq)]).toEqual([zqIds, lqIds]);
  expect([quickFilterOf(quick(filter), zq), quickFilterOf(quick(filter, lq), lq)]).toEqual([filter, filter]);
});

test.each<[string, FilterChoice, number[], QuickFilter]>([
  ['单场', withKind(everything, 2), [2], 'all'],
  ['14场', withKind(everything, 3), [3], 'all'],
  ['一级 with a league shown by hand', withLeague(quick('yiji'), 2, true), [1, 2, 3, 5], 'yiji'],
  ['一级 with a league hidden by hand', withLeague(quick('yiji'), 1, false), [5], 'yiji'],
  ['一级 of 竞足', withLeagues(quick('jingcai'), { oneLevel: true }), [1], 'yiji'],
  ['a league hidden and shown again', withLeague(withLeague(everything, 1, false), 1, true), [1, 2, 3, 4, 5], 'all'],
  [
    '全部 after leagues were hidden',
    withQuickFilter(withLeague(everything, 1, false), 'all', zq),
    [1, 2, 3, 4, 5],
    'all',
  ],
  ['一级 on another day', withoutLeagues(withLeague(quick('yiji'), 1, false)), [1, 2, 5], 'yiji'],
])('%s leaves %j and reads %s', (_, choice, ids, filter) => {
  expect([shown(choice), quickFilterOf(choice, zq)]).toEqual([ids, filter]);
});

test('each kind remembers its leagues', () => {
  const hidden = withLeague(quick('jingcai'), 1, false);
  expect([shown(withKind(hidden, 0)), shown(withKind(hidden, 1))]).toEqual([[1, 2, 3, 4, 5], [3]]);
});

test('first-level and hot leagues hide nothing until the server has told them', () => {
  for (const told of [null, new LeagueListEntity({})]) {
    const early = { ...lq, leagues: () => told };
    for (const choice of [quick('yiji', lq), withKind(everything, 1)]) expect(shown(choice, early)).toHaveLength(4);
  }
  expect(shown(withKind(everything, 1), lq)).toEqual([1, 2, 3]);
});

test('leagues are listed with the matches that a tap on them hides or shows', () => {
  const list = (choice: FilterChoice, sport = zq) =>
    listLeagues(sport === zq ? footballMatches : basketballMatches, choice, sport).map(league => [
      league.leagueId,
      league.count,
      league.selected,
    ]);
  expect(list(quick('yiji'))).toEqual([
    [1, 2, true],
    [2, 1, false],
    [3, 1, false],
  ]);
  expect(list(withLeague(quick('jingcai'), 1, false))).toEqual([
    [1, 1, false],
    [2, 1, true],
  ]);
  expect(list(quick('jingcai', lq), lq)).toEqual([
    [1, 2, true],
    [3, 1, true],
  ]);
});
