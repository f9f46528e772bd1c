import { rowsOf } from '../core/readRows';
import { stored } from '../platform/stored';
import { LeagueItemEntity } from './LeagueItemEntity';

/** The football and the basketball leagues opened last, oldest first. */
export const recentLeagues = stored({ zqRecent: rowsOf(LeagueItemEntity), lqRecent: rowsOf(LeagueItemEntity) });

export function rememberLeague(league: LeagueItemEntity, list: keyof typeof recentLeagues) {
  const leagues = recentLeagues[list] ?? [];
  const textOf = (entry: LeagueItemEntity) => JSON.stringify(entry.toJson());
  if (leagues.some(known => textOf(known) === textOf(league))) return;
  recentLeagues[list] = [...leagues.slice(-8), league];
}
