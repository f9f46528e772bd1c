import { basketballLeague } from '../league/basketballLeague';
import { footballLeague } from '../league/footballLeague';
import type { LeagueSport } from '../league/LeagueSport';
import { basketballNations, clubRanking, footballNations, type RankingKind } from './ranking/RankingKind';

/** What the data centre shows of a sport. */
export interface CentreSport {
  sport: LeagueSport;
  rankings: readonly RankingKind[];
}

export const centreSports: readonly CentreSport[] = [
  { sport: footballLeague, rankings: [clubRanking, footballNations] },
  { sport: basketballLeague, rankings: [basketballNations] },
];
