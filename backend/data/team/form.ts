import type { Fixtures } from '../../match/Fixtures.ts';
import { fateOf } from '../../match/fates.ts';
import type { Team } from '../../match/leagues.ts';
import type { Fixture } from '../../match/Match.ts';
import { hour } from '../../world/calendar.ts';

const day = 24 * hour;

/** Whether a team has won a match that was played to its end: 1, or -1 if it has lost, and 0 if nobody has. */
export function outcomeFor(team: Team, fixture: Fixture, { sport }: Fixtures) {
  const [home, away] = sport.scoreOf(fixture);
  return Math.sign(team === fixture.home ? home - away : away - home);
}

/** The last matches of a team, the latest first. */
export const lastMatches = (fixtures: Fixtures, team: Team, now: number) =>
  fixtures
    .fixturesOf(team, now - 400 * day, now, now)
    .filter(fixture => !fateOf(fixture) && fixtures.isOver(fixture, now))
    .slice(-5)
    .reverse();
