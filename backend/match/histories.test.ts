import { expect, test } from 'vitest';
import { Call } from '../world/Call.ts';
import { hour } from '../world/calendar.ts';
import { World } from '../world/World.ts';
import type { BasketballMatch } from './BasketballMatch.ts';
import { basketballComparison } from './basketballComparison.ts';
import { basketballHistories } from './basketballHistories.ts';
import type { Fixtures } from './Fixtures.ts';
import type { FootballMatch } from './FootballMatch.ts';
import { footballHistories } from './footballHistories.ts';
import { footballStandings } from './footballStandings.ts';

const evening = new Date(2026, 2, 4, 20, 30).getTime();
const world = new World({ now: () => evening });
const call = new Call(world, {});

/** Matches of a day and a half, in which leagues and cups play. */
const some = (fixtures: Fixtures) =>
  fixtures.listed(evening - 21 * hour, evening + 18 * hour, evening).filter((_, i) => i % 9 === 0);

test('tells of a football match only what was known when it began, as the lists tell it', () => {
  const leagues = new Set<string>();
  for (const match of some(world.football) as FootballMatch[]) {
    const { home, away } = match.fixture;
    const row = match.row(evening);
    const { vsList, homeVsList, guestVsList, homeMatchList } = footballHistories(match, call);
    for (const [list, team] of [
      [vsList, home],
      [homeVsList, home],
      [guestVsList, away],
    ] as const) {
      const times = [row.matchTime as string, ...list.map(({ matchTime }) => matchTime as string)];
      expect(times).toEqual([...times].sort().reverse());
      for (const { homeId, guestId, homeScore, guestScore, win, ah1, ah1Win } of list) {
        const lead = (homeScore - guestScore) * (homeId === team.id ? 1 : -1);
        expect([homeId, guestId]).toContain(team.id);
        expect(win).toBe(lead > 0 ? 3 : lead < 0 ? 0 : 1);
        if (ah1 === '0') expect(ah1Win).toBe(win);
      }
    }
    expect(vsList.every(({ homeId, guestId }) => homeId + guestId === home.id + away.id)).toBe(true);
    for (const { matchTime, days } of homeMatchList) {
      expect((matchTime as string) > (row.matchTime as string)).toBe(true);
      expect(Number(days)).toBeLessThan(70);
    }

    const tables = footballStandings(match, call);
    const own = match.fixture.league.cup ? tables.standingCupList1 : tables.standingList1;
    const standing = own?.find(({ teamId }) => teamId === home.id);
    expect(standing?.rank.toString() ?? null).toBe(row.homeRanking);
    if (standing) expect([standing.tag, standing.type]).toEqual([1, 1]);
    leagues.add(`${tables.standingList1 ? 'league' : ''}${tables.standingCupList1 ? 'cup' : ''}`);
  }
  expect(leagues).toContain('league');
  expect(leagues).toContain('leaguecup');
});

test('compares basketball teams by what their matches add up to', () => {
  for (const match of some(world.basketball) as BasketballMatch[]) {
    const { home, away } = match.fixture;
    const { homeHistory, awayHistory } = basketballHistories(match, call);
    const { appTeamSimple, appBbMatchAvgData } = basketballComparison(match, call);
    for (const [list, team, standing, averages] of [
      [homeHistory, home, appTeamSimple.homeInfo, appBbMatchAvgData.home],
      [awayHistory, away, appTeamSimple.awayInfo, appBbMatchAvgData.away],
    ] as const) {
      expect(averages.points).toBe(standing!.avgScore);
      const scores = list.map(({ homeVtlId, homeScore, awayScore }) => {
        const score = [Number(homeScore), Number(awayScore)];
        return homeVtlId === team.id ? score : score.reverse();
      });
      expect(list.map(({ homeWin }) => homeWin)).toEqual(scores.map(([own, other]) => Number(own! > other!)));
      const [won, lost] = standing!.record.match(/\d+/g)!.map(Number) as [number, number];
      expect(standing!.wonRate).toBe(((won / (won + lost)) * 100).toFixed(1));
    }
  }
});
