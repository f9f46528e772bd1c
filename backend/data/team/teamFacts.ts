import type { Fixtures } from '../../match/Fixtures.ts';
import type { Team } from '../../match/leagues.ts';
import { regions } from '../../match/regions.ts';
import { logoOf } from '../../match/sharedFields.ts';
import { type Call, refuseMissing } from '../../world/Call.ts';
import { isWatched } from '../seasons.ts';

/** The team that a call is about, and the season of the league in which it plays whatever else it takes part in. */
export function findTeam(fixtures: Fixtures, id: number, { now }: Call) {
  const team = fixtures.findTeam(id);
  if (!team) refuseMissing('球队不存在');
  const season = fixtures.seasonsOf(team, now).find(({ league }) => !league.cup || league.nations)!;
  return { team, season, league: season.league };
}

/** What the head of its page tells of a team. Of some small ones, that is all. */
export function headOf(fixtures: Fixtures, id: number, call: Call) {
  const { team, season, league } = findTeam(fixtures, id, call);
  const standing = isWatched(league) ? season.tables.standingOf(team, call.now) : undefined;
  return {
    logo: logoOf(team),
    rank: standing?.played ? `第${standing.rank}名` : null,
    rankedIn: standing?.played ? league.name : null,
  };
}

/** The region of a club; nations have none. */
export const regionOf = ({ traits }: Team) => regions.find(({ name }) => traits.name.startsWith(name))?.name ?? null;
