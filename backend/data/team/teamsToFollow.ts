import { logoOf } from '../../match/sharedFields.ts';
import type { Call } from '../../world/Call.ts';

/** The football teams that users may choose from to follow them, by league: those of the highest leagues, and the nations. */
export function teamsToFollow({ world: { football }, user, now }: Call) {
  const followed = user?.teams.of(football.sportId) ?? [];
  const leagues = football.leagues.filter(({ level, cup, nations }) => level === 'first' && (!cup || nations));
  return leagues.map(league => {
    const teams = football.seasonAt(league, now).teams.map(team => ({
      id: team.id,
      nameChsShort: team.name,
      logo: logoOf(team),
      leagueId: league.id,
      leagueName: league.name,
      focus: followed.includes(team.id) ? 1 : 0,
    }));
    return {
      leagueId: league.id,
      leagueName: league.name,
      focusCnt: teams.filter(({ focus }) => focus).length,
      teamList: teams,
    };
  });
}
