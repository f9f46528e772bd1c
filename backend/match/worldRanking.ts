import { hour } from '../world/calendar.ts';
import type { Fixtures } from './Fixtures.ts';
import type { Team } from './leagues.ts';

/** How much the points of a season count after so many years. */
const weights = [10, 7, 4, 2];

const month = 28 * 24 * hour;

/** The national teams of men or women by what they have won in four years, and how many places each has gained in the last month. */
export function worldRanking(fixtures: Fixtures, kind: 'men' | 'women', now: number) {
  const before = countPoints(fixtures, kind, now - month);
  return countPoints(fixtures, kind, now).map(({ team, points }, place) => {
    const placeBefore = before.findIndex(row => row.team === team);
    return { team, rank: place + 1, rankChange: placeBefore - place, points };
  });
}

function countPoints(fixtures: Fixtures, kind: 'men' | 'women', now: number) {
  const [men, women] = fixtures.leagues.filter(({ nations }) => nations);
  const league = kind === 'men' ? men! : women!;
  const points = new Map<Team, number>(league.clubs.map(team => [team, 0]));
  const year = new Date(now).getFullYear();
  for (const [age, weight] of weights.entries()) {
    const season = fixtures.season(league, year - age);
    for (let round = 0; round < season.roundsUntil(now); round++) {
      for (const { fixture, score } of season.resultsOf(round)) {
        if (!fixtures.isOver(fixture, now)) continue;
        const lead = score[0] - score[1];
        // A knock-out counts twice.
        const worth = weight * (fixture.part === 'knockOut' ? 2 : 1);
        const add = (team: Team, lead: number) =>
          points.set(team, points.get(team)! + worth * (lead > 0 ? 3 : lead < 0 ? 0 : 1));
        add(fixture.home, lead);
        add(fixture.away, -lead);
      }
    }
  }
  return [...points].map(([team, points]) => ({ team, points })).sort((a, b) => b.points - a.points);
}
