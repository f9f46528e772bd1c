import type { Fixtures } from '../../match/Fixtures.ts';
import type { Team } from '../../match/leagues.ts';
import type { Season } from '../../match/Season.ts';

/** What was won before, nobody remembers. */
const years = 16;

/** The leagues and cups that a team has won, and when, the latest first. */
export function honoursOf(fixtures: Fixtures, team: Team, now: number) {
  const present = new Date(now).getFullYear();
  return fixtures.leaguesOf(team).flatMap(league => {
    const won = Array.from({ length: years }, (_, i) => fixtures.season(league, present - i)).filter(
      season => season.share(now) === 1 && championOf(season) === team,
    );
    return won.length ? { league, seasons: won.map(({ name }) => name) } : [];
  });
}

function championOf(season: Season) {
  const { knockOuts } = season.league;
  return knockOuts ? season.ties(knockOuts.length - 1)[0]!.winner : season.tables.finalOrder[0];
}
