import { FootballMatch } from './FootballMatch.ts';
import type { Team } from './leagues.ts';
import type { Match } from './Match.ts';

/** Where a team stands, by the figures that the tables of its sport show. Some cups have no tables. */
export function writePlace(match: Match, team: Team, time: number) {
  const standing = match.standingOf(team, time);
  if (!standing) return null;
  const { rank, points, won, lost } = standing;
  return `目前排名第${rank}，${match instanceof FootballMatch ? `积${points}分` : `${won}胜${lost}负`}`;
}
