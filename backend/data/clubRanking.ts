import type { Fixtures } from '../match/Fixtures.ts';
import type { Team } from '../match/leagues.ts';
import { hour } from '../world/calendar.ts';

const count = 100;

/** The best clubs of all highest leagues by their points in about four years, and how many places each has gained in a month. */
export function clubRanking(fixtures: Fixtures, now: number) {
  const before = countPoints(fixtures, now - 28 * 24 * hour);
  const placeBefore = new Map(before.map(({ team }, place) => [team, place]));
  return countPoints(fixtures, now)
    .slice(0, count)
    .map(({ team, points }, place) => ({
      team,
      rank: place + 1,
      rankChange: (placeBefore.get(team) ?? before.length) - place,
      points,
    }));
}

/** The seasons that count besides the present one. Of the earliest counts what the present one has yet to bring. */
const seasons = 4;

function countPoints(fixtures: Fixtures, now: number) {
  const rows: { team: Team; points: number }[] = [];
  for (const league of fixtures.leagues.filter(({ level, cup }) => level === 'first' && !cup)) {
    const present = fixtures.seasonAt(league, now);
    const past = Array.from({ length: seasons }, (_, i) => fixtures.season(league, present.year - i - 1));
    const left = 1 - present.share(now);
    for (const team of present.teams) {
      let points = present.tables.standingOf(team, now)!.points;
      for (const [i, { tables }] of past.entries()) {
        const share = i === seasons - 1 ? left : 1;
        points += share * (tables.standingOf(team, Number.POSITIVE_INFINITY)?.points ?? 0);
      }
      rows.push({ team, points });
    }
  }
  return rows.sort((a, b) => b.points - a.points);
}
