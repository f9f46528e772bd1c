import { leagueSize, type Team } from './leagues.ts';
import type { Fixture } from './Match.ts';
import type { Season } from './Season.ts';

/** The best third of a cup's teams waits for the second round. */
const waiting = leagueSize / 3;

export const firstEntrants = (teams: readonly Team[]) => teams.slice(waiting);

/** Who plays in a later round of a cup, each beside the next: the winners of the round before, or the best of the groups. */
export function survivors(season: Season, round: number, homeWins: (fixture: Fixture) => boolean) {
  if (season.isCounted(round - 1)) {
    const [a, b, c, d] = season.tables.at(Number.POSITIVE_INFINITY).map(({ rows }) => rows.map(({ team }) => team));
    // Who has met in a group meets again in the final at the earliest.
    return [a![0]!, b![1]!, c![0]!, d![1]!, b![0]!, a![1]!, d![0]!, c![1]!];
  }
  const winners = season.round(round - 1).map(fixture => (homeWins(fixture) ? fixture.home : fixture.away));
  const isSecond = round === 1 && !season.groups.length;
  return isSecond ? winners.flatMap((winner, i) => [winner, season.teams[i]!]) : winners;
}
