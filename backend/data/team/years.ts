import type { Fixtures } from '../../match/Fixtures.ts';
import type { Call } from '../../world/Call.ts';
import { isWatched } from '../seasons.ts';
import { findTeam } from './teamFacts.ts';

const kept = 5;

/** When a year begins, and the next one. */
const endsOf = (year: number) => [new Date(year, 0).getTime(), new Date(year + 1, 0).getTime()] as const;

/** The years in which a team plays, the latest first. The matches of small ones are lost after a while. */
export function yearsOf(fixtures: Fixtures, id: number, call: Call) {
  const { team, league } = findTeam(fixtures, id, call);
  if (!isWatched(league)) return [];
  const present = new Date(call.now).getFullYear();
  const isPlaying = (year: number) => fixtures.fixturesOf(team, ...endsOf(year), call.now).length > 0;
  // Basketball pages open on the first year, which therefore is never one to come.
  const first = fixtures.sportId === 1 ? present + 1 : present;
  const last = [first, present].find(isPlaying) ?? present - 1;
  return Array.from({ length: league.level === 'small' ? kept + 1 : kept }, (_, i) => last - i);
}

/** All matches of a team in one of these years, as far as they are drawn. */
export function matchesIn(year: number, fixtures: Fixtures, id: number, call: Call) {
  if (!yearsOf(fixtures, id, call).slice(0, kept).includes(year)) return [];
  return fixtures.fixturesOf(findTeam(fixtures, id, call).team, ...endsOf(year), call.now);
}
