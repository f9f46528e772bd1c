import type { How } from '../core/Load';
import { ask } from '../server/ask';
import { LeagueListEntity } from './LeagueEntity';
import { LqListEntity } from './LqListEntity';
import { matchLists } from './matchLists';
import { ZqListEntity } from './ZqListEntity';

/** The matches of both sports, and the leagues that count most. */
export const MatchApi = {
  football: matchLists('/match/app-fb-do', ZqListEntity),
  basketball: matchLists('/basketball/app-bb-do', LqListEntity),

  getFootballLeagues: (how: How) => ask('/data/app-do/leagues', LeagueListEntity, undefined, how),

  getBasketballLeagues: (how: How) =>
    ask('/basketball/app-basketball-match-do/leagues', LeagueListEntity, undefined, how),
};
