import type { How } from '../core/Load';
import { pageOf, rowsOf } from '../core/readRows';
import { optional } from '../core/record';
import { ask } from '../server/ask';
import { ExpertEntity } from './ExpertEntity';
import { ExpertRankEntity } from './ExpertRankEntity';
import { HotExpertEntity } from './HotExpertEntity';
import { ExpertLeagueEntity } from './home/ExpertLeagueEntity';
import { ExpertRateEntity, ExpertRecordEntity } from './home/ExpertRecordEntity';
import { RankOptionEntity } from './RankOptionEntity';
import { TopExpertEntity } from './TopExpertEntity';

const basketball = 2;

const pageSize = 20;

/** The server's calls about experts. */
export const ExpertApi = {
  getExpertRecord: (expertId: string, sportsId: number, how: How) =>
    ask('/plan/app-expert-do/expertRecord', optional(ExpertRecordEntity), { expertId, sportsId }, how),

  /** How many of an expert's last plans have hit: of a few, and of more and more. */
  getExpertRate: (expertId: string, sportsId: number, how: How) =>
    ask('/plan/app-expert-do/matchChart', rowsOf(ExpertRateEntity), { expertId, sportsId }, how),

  /** The best experts of a league. */
  getMatchExpertHot: (leagueId: number, sportsId: number, how: How) =>
    ask(
      '/plan/app-plan-match-do/expertTopWithLeague',
      rowsOf(HotExpertEntity.fromJsonMatch),
      { leagueId, sportsId },
      how,
    ),

  /** The best experts of football: in all (1), by hits (2), return (3) or streak (4). */
  getZqExpertHot: (searchType: number, how: How) =>
    ask('/plan/app-rank-do/expertHot', rowsOf(HotExpertEntity), { searchType }, how),

  /** The best experts of basketball. */
  getExpertHot: (how: How) => ask('/plan/app-expert-do/expertTop', rowsOf(TopExpertEntity), basketball, how),

  /** How many days the ranking by hits can look back. */
  getMingzhongCondition: (how: How) => ask('/plan/app-rank-do/his', rowsOf(RankOptionEntity), undefined, how),

  /** How many plans the ranking by return can cover. */
  getHuibaoCondition: (how: How) => ask('/plan/app-rank-do/profits', rowsOf(RankOptionEntity), undefined, how),

  getHitTop: (day: number | null, sportsId: number, how: How) =>
    askRank('/plan/app-rank-do/hitRank', { day, sportsId }, how),

  getProfitTop: (planCnt: number | null, sportsId: number, how: How) =>
    askRank('/plan/app-rank-do/profitRank', { planCnt, sportsId }, how),

  /** By the streak of the moment (1) or the longest ever (2). */
  getRedTop: (red: number | null, sportsId: number, how: How) =>
    askRank('/plan/app-rank-do/redRank', { red, sportsId }, how),

  /** The leagues that have a ranking of their own. */
  getTopLeagues: (sportsId: number, how: How) =>
    ask('/plan/app-rank-do/leagues', rowsOf(RankOptionEntity), { id: sportsId }, how),

  /** By hits (1) or by return (2) in one league. */
  getLeagueTop: (type: number | null, sportsId: number, leagueId: number | null, how: How) =>
    askRank('/plan/app-rank-do/leagueRank', { type, sportsId, typeKey: leagueId }, how),

  /** How an expert, named by their id as a user, has done in each league. */
  getExpertLeagues: (userId: string, how: How) =>
    ask('/user/app-user-home/leagueTopItem', rowsOf(ExpertLeagueEntity), { id: userId, type: 1 }, how),

  /** A page of all experts of a sport. */
  getExpertAll: (page: number, sportsId: number, how: How) =>
    ask(
      '/plan/app-expert-do/zmvExpertList',
      pageOf(ExpertEntity, pageSize),
      { data: { type: sportsId, expertName: '' }, page, pageSize },
      how,
    ),
};

const askRank = (path: string, params: object, how: How) =>
  ask(path, rowsOf(ExpertRankEntity), params, { showLoading: true, ...how });
