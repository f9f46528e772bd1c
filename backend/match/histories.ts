import { hour } from '../world/calendar.ts';
import type { Fixtures } from './Fixtures.ts';
import { fateOf } from './fates.ts';
import type { Team } from './leagues.ts';
import type { Fixture, Match } from './Match.ts';

const year = 365 * 24 * hour;

/**
 * The matches of a team in all leagues and cups that have been played to their end by a time, the latest first. The
 * page of a match asks for those before its kick-off, so that it never tells its own result.
 */
export const pastMatches = (fixtures: Fixtures, team: Team, before: number, count = 30) =>
  findPast(fixtures, fixtures.fixturesOf(team, before - 3 * year, before, before), before, count);

/** When two teams have met in the last six years, the latest first. */
export function pastMeetings(fixtures: Fixtures, one: Team, other: Team, before: number, count = 30) {
  const all = fixtures.fixturesOf(one, before - 6 * year, before, before);
  const meetings = all.filter(({ home, away }) => home === other || away === other);
  return findPast(fixtures, meetings, before, count);
}

function findPast(fixtures: Fixtures, all: readonly Fixture[], before: number, count: number) {
  const matches: Match[] = [];
  for (let i = all.length - 1; i >= 0 && matches.length < count; i--) {
    const match = fixtures.find(all[i]!.id)!;
    if (match.isOver(before) && !fateOf(match.fixture)) matches.push(match);
  }
  return matches;
}

/** The next matches of a team after a time, as far as they are drawn at the time `now`. */
export const comingMatches = (fixtures: Fixtures, team: Team, after: number, now: number, count = 6) =>
  fixtures
    .fixturesOf(team, after + 1, after + year / 4, now)
    .slice(0, count)
    .map(({ id }) => fixtures.find(id)!);
