import { expect, test } from 'vitest';
import { basketballAnalysis } from './basketballAnalysis';
import { compareAverages, compareStandings } from './comparisons';
import { LqTeamCompareEntity } from './LqTeamCompareEntity';
import { LqHistoryMatchEntity } from './LqTeamMatchDataEntity';
import { pastLists } from './PastMatches';

const [home, away] = [1, 2];

const pastOf = (rows: readonly object[]) =>
  pastLists(
    () => ({ homeId: home, guestId: away, leagueId: 10 }),
    () => rows.map(row => new LqHistoryMatchEntity(row)),
  );

test('adds up what a basketball team has done; a push counts, a score that is none does not', () => {
  const rows = [
    { homeWin: 1, ypStatus: 11, dxStatus: 1, homeScore: '101', awayScore: '100' },
    { homeWin: 0, ypStatus: 13, dxStatus: 3, homeScore: '99', awayScore: '99' },
    { ypStatus: 12, dxStatus: 9, homeScore: '-', awayScore: '99' },
  ];
  expect(basketballAnalysis.figures(pastOf(rows).home)).toEqual([
    { label: '胜率', value: '33%', note: '1胜2负' },
    { label: '赢率', value: '33%', note: '1赢1走1输' },
    { label: '大率', value: '50%', note: '1大1走0小' },
    { label: '单率', value: '50%', note: '1单1双' },
  ]);
  expect(basketballAnalysis.figures(pastOf([]).guest).map(({ value }) => value)).toEqual(['0%', '0%', '0%', '0%']);
});

test('the filters know the teams and the league by the names that basketball has for them', () => {
  const rows = [
    { homeVtlId: home, awayVtlId: away, leagueVtlId: 10 },
    { homeVtlId: away, awayVtlId: home, leagueVtlId: 10 },
    { homeVtlId: home, awayVtlId: away, leagueVtlId: 20 },
  ];
  const { vs, guest } = pastOf(rows);
  vs.toggle('sameHome');
  expect(vs.rows.length).toBe(2);
  vs.toggle('sameLeague');
  expect(vs.rows.length).toBe(1);
  guest.toggle('sameHome');
  expect(guest.rows.length).toBe(2);
});

test('compares what both teams have, and shows what is no number as it came', () => {
  const compare = new LqTeamCompareEntity({
    appTeamSimple: {
      awayInfo: { avgScore: '110', wonRate: '45.6', gameBack: '-' },
      homeInfo: { avgScore: '90.5', gameBack: '', tenRecord: '60' },
    },
  });
  const rows = compareStandings(compare).map(({ label, away, home }) => [
    label,
    ...Object.values(away),
    ...Object.values(home),
  ]);
  expect(rows).toEqual([
    ['场均得分', '110.0', 110, '90.5', 90.5],
    ['胜率', '45.6%', 45.6, '0.0%', 0],
    ['近10场', '0.0%', 0, '60.0%', 60],
    ['胜差', '-', 0, '', 0],
  ]);
  expect(compareAverages(compare)).toEqual([]);
  expect([compare.hasStandings, compare.hasAverages]).toEqual([true, false]);
  const named = new LqTeamCompareEntity({ appTeamSimple: { homeInfo: { teamName: '澄原' } }, appBbMatchAvgData: {} });
  expect([named.hasStandings, named.hasAverages]).toEqual([false, false]);
});
