import type { Expert } from '../experts/Expert.ts';
import { sportOf } from '../match/bySport.ts';
import type { Match } from '../match/Match.ts';
import { dayOf, hour, minute, startOf } from '../world/calendar.ts';
import type { Plan } from './Plan.ts';

const pause = 15 * minute;

/** Before it, somebody could still be busy with a match of the evening before. */
const opening = 3 * hour;

/**
 * Who talks about which match while it is played: for every other match up to two of those who have written about it.
 * Nobody is in two places at once.
 */
export function findHosts(byMatch: ReadonlyMap<Match, readonly Plan[]>) {
  const busyUntil = new Map<Expert, number>();
  const hosts = new Map<Match, readonly Expert[]>();
  const matches = [...byMatch.keys()].sort((a, b) => a.fixture.kickOff - b.fixture.kickOff);
  for (const [i, match] of matches.entries()) {
    const { kickOff } = match.fixture;
    if (i % 2 || !match.length || kickOff < startOf(dayOf(kickOff)) + opening) continue;
    const authors = new Set(byMatch.get(match)!.map(({ expert }) => expert));
    const isFree = (expert: Expert) => (busyUntil.get(expert) ?? 0) < kickOff && expert.sports[0] === sportOf(match);
    const free = [...authors].filter(isFree).slice(0, 2);
    for (const expert of free) busyUntil.set(expert, match.end + pause);
    if (free.length) hosts.set(match, free);
  }
  return hosts;
}
