import type { Call } from '../world/Call.ts';
import { isCovered } from './coverage.ts';
import type { FootballMatch } from './FootballMatch.ts';
import { footballSheet } from './footballSheet.ts';
import { pastMatches } from './histories.ts';
import type { Team } from './leagues.ts';

/** The team sheets of a match, and under "prevMessage" those of the last match of each team, if they are known. */
export function footballLineups(match: FootballMatch, { world: { football }, now }: Call) {
  const { id, kickOff, home, away } = match.fixture;

  function lastSheet(team: Team, side: 'home' | 'guest') {
    const [last] = pastMatches(football, team, Math.min(now, kickOff), 1) as FootballMatch[];
    if (!last?.hasLineup(now)) return null;
    // Who misses this match is all that counts.
    return { ...footballSheet(last, last.fixture.home === team ? 1 : 0, now, side), [`${side}Suspend`]: null };
  }
  const [homeSheet, guestSheet] = [lastSheet(home, 'home'), lastSheet(away, 'guest')];
  return {
    matchId: id,
    locationCn: isCovered(match.fixture, 'venue') ? match.venue : null,
    ...footballSheet(match, 1, now),
    ...footballSheet(match, 0, now),
    prevMessage: homeSheet || guestSheet ? { ...homeSheet, ...guestSheet } : null,
  };
}
