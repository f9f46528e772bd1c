import type { Fixtures } from '../match/Fixtures.ts';
import type { Team } from '../match/leagues.ts';
import { hour } from '../world/calendar.ts';

const count = 100;

/** The best clubs of all highest leagues by their points in about a year, and how many places each has gained in a month. */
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

/** Of the last season counts what this one has yet to bring. */
function countPoints(fixtures: Fixtures, now: number) {
  const rows: { team: Team; points: number }[] = [];
  for (const league of fixtures.leagues.filter(({ level, cup }) => level === 'first' && !cup)) {
    const season = fixtures.seasonAt(league, now);
    const last = fixtures.season(league, season.year - 1);
    const left = 1 - season.share(now);
    for (const team of season.teams) {
      const points = season.tables.standingOf(team, now)!.points;
      const lastPoints = last.tables.standingOf(team, Number.POSITIVE_INFINITY)?.points ?? 0;
      rows.push({ team, points: points + lastPoints * left });
    }
  }
  return rows.sort((a, b) => b.points - a.points);
}
