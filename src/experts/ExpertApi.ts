import type { How } from '../core/Load';
import { rowsOf } from '../core/readRows';
import { ExpertPlanFormEntity } from '../plans/ExpertPlanFormEntity';
import { LivePlansEntity } from '../plans/LivePlansEntity';
import { PlanFormDetailEntity, PlanFormEntity } from '../plans/PlanFormEntity';
import { PlanInfoEntity } from '../plans/PlanInfoEntity';
import { PlanSearchParamsEntity } from '../plans/PlanSearchParamsEntity';
import { PlanPageEntity, Rows } from '../plans/Rows';
import { ask } from '../server/ask';
import { LocalStore } from '../server/LocalStore';
import { ExpertPageEntity } from './ExpertEntity';
import { ExpertRankEntity } from './ExpertRankEntity';
import { HotExpertEntity } from './HotExpertEntity';
import { ExpertLeagueEntity } from './home/ExpertLeagueEntity';
import { ExpertRateEntity, ExpertRecordEntity } from './home/ExpertRecordEntity';
import { RankOptionEntity } from './RankOptionEntity';
import { TopExpertEntity } from './TopExpertEntity';

/** What a list of plans is limited to, by the keys of the plan menu. */
export type PlanFilter = Partial<Record<'kind' | 'playType' | 'leagueId', string | null>>;

const basketball = 2;

/** The server's calls about experts and what they publish. */
export const ExpertApi = {
  /** A plan with what the user may read of it, whatever the reply's code says. */
  getPlanInfo(planId: number, how?: How) {
    const params = {
      expertId: '',
      expertType: '1',
      planId: String(planId),
      userId: String(LocalStore.loginAuth?.userId ?? null),
    };
    return ask('/plan/app-plan-do/planInfo', PlanInfoEntity, params, { ...how, anyCode: true });
  },

  /** The plans of all experts that are listed under a number, such as 7 for those that members read for free. */
  getHotPlan: (page: number, pageSize: number, searchType: number, filter: PlanFilter = {}, how?: How) =>
    ask(
      '/plan/app-plan-do/lastPlanHotAll',
      PlanPageEntity,
      { data: { searchType, sportsId: 0, ...filter }, page, pageSize },
      how,
    ),

  /** The newest plans of those whom the user follows, all at once. */
  getFollowedPlans: (how?: How) =>
    ask('/plan/app-plan-do/lastPlanFocus', PlanPageEntity, { userId: LocalStore.loginAuth?.userId, sportsId: 0 }, how),

  /** The choices by which lists of plans are filtered. */
  getMenu: (how?: How) => ask('/plan/app-plan-do/planSearchParams', PlanSearchParamsEntity, undefined, how),

  /** Plan forms: those bought (1), of followed experts (2), by streak (3) or by return (4), in one stage or in all. */
  getPlanForm: (type: number, stage: number | null, how?: How) =>
    ask('/plan/app-plan-list/index', rowsOf(PlanFormEntity), { stage, type }, how),

  getPlanFormDetail: (issueId: number, how?: How) =>
    ask('/plan/app-plan-list/detail', PlanFormDetailEntity, { issueId }, how),

  /** The plan form of one expert. */
  getPlanFormList: (expertId: string, how?: How) =>
    ask('/plan/app-plan-list/listByExpert', ExpertPlanFormEntity, { expertId }, how),

  /** The plans of an expert whose results aren't known yet. */
  getExpertNewViews: (expertId: string, sportsId: number, how?: How) =>
    ask('/plan/app-plan-do/expertLastPlan', rowsOf(Rows), { expertId, sportsId, isFree: 1 }, how),

  /** A page of the plans of an expert whose results are known. */
  getPlanHistory(expertId: string, sportsId: number, page: number, how?: How) {
    const data = { expertId, sportsId, isFree: 1 };
    return ask('/plan/app-plan-do/planHistory', PlanPageEntity, { data, page, pageSize: 30 }, how);
  },

  getExpertRecord: (expertId: string, sportsId: number, how?: How) =>
    ask('/plan/app-expert-do/expertRecord', ExpertRecordEntity, { expertId, sportsId }, how),

  /** How many of an expert's last plans have hit: of a few, and of more and more. */
  getExpertRate: (expertId: string, sportsId: number, how?: How) =>
    ask('/plan/app-expert-do/matchChart', rowsOf(ExpertRateEntity), { expertId, sportsId }, how),

  /** A page of the plans for a match: one of the lists `matchPlan`, `matchPlanFocus`, `matchPlanFree`, `matchPlanBack` and `matchPlanRed`. */
  getMatchViews(matchId: number, list: string, sportsId: number, page: number, how?: How) {
    const userId = list === 'matchPlanFocus' ? LocalStore.loginAuth?.userId : '';
    const data = { matchId: String(matchId), userId, sportsId: String(sportsId) };
    return ask(`/plan/app-plan-match-do/${list}`, PlanPageEntity, { page, pageSize: 15, data }, how);
  },

  /** The plans of an expert who talks about a match, and a page of those of others. */
  getLivePlan(matchId: number, expertId: string | null, sportsId: number, page: number, how?: How) {
    const data = { matchId: String(matchId), expertId, sportsId: String(sportsId) };
    return ask('/plan/app-plan-do/lastPlanHotWithLive', LivePlansEntity, { page, pageSize: 15, data }, how);
  },

  /** The best experts of a league. */
  getMatchExpertHot: (leagueId: number, sportsId: number, how?: How) =>
    ask(
      '/plan/app-plan-match-do/expertTopWithLeague',
      rowsOf(HotExpertEntity.fromJsonMatch),
      { leagueId, sportsId },
      how,
    ),

  /** The best experts of football: in all (1), by hits (2), return (3) or streak (4). */
  getZqExpertHot: (searchType: number, how?: How) =>
    ask('/plan/app-rank-do/expertHot', rowsOf(HotExpertEntity), { searchType }, how),

  /** The best experts of basketball. */
  getExpertHot: (how?: How) => ask('/plan/app-expert-do/expertTop', rowsOf(TopExpertEntity), basketball, how),

  /** How many days the ranking by hits can look back. */
  getMingzhongCondition: (how?: How) => ask('/plan/app-rank-do/his', rowsOf(RankOptionEntity), undefined, how),

  /** How many plans the ranking by return can cover. */
  getHuibaoCondition: (how?: How) => ask('/plan/app-rank-do/profits', rowsOf(RankOptionEntity), undefined, how),

  getHitTop: (day: number | null, sportsId: number, how?: How) =>
    askRank('/plan/app-rank-do/hitRank', { day, sportsId }, how),

  getProfitTop: (planCnt: number | null, sportsId: number, how?: How) =>
    askRank('/plan/app-rank-do/profitRank', { planCnt, sportsId }, how),

  /** By the streak of the moment (1) or the longest ever (2). */
  getRedTop: (red: number | null, sportsId: number, how?: How) =>
    askRank('/plan/app-rank-do/redRank', { red, sportsId }, how),

  /** The leagues that have a ranking of their own. */
  getTopLeagues: (sportsId: number, how?: How) =>
    ask('/plan/app-rank-do/leagues', rowsOf(RankOptionEntity), { id: sportsId }, how),

  /** By hits (1) or by return (2) in one league. */
  getLeagueTop: (type: number | null, sportsId: number, leagueId: number | null, how?: How) =>
    askRank('/plan/app-rank-do/leagueRank', { type, sportsId, typeKey: leagueId }, how),

  /** How an expert, named by their id as a user, has done in each league. */
  getExpertLeagues: (userId: string, how?: How) =>
    ask('/user/app-user-home/leagueTopItem', rowsOf(ExpertLeagueEntity), { id: userId, type: 1 }, how),

  /** A page of 15 of an expert's plans in one league. */
  getExpertLeaguePlan(
    expertId: string | null,
    sportsId: number | null,
    leagueId: number | null,
    page: number,
    how?: How,
  ) {
    const data = { expertId, sportsId, leagueId, expertType: sportsId };
    return ask('/plan/app-plan-do/planRecent', PlanPageEntity, { data, page, pageSize: 15 }, how);
  },

  /** A page of 20 of all experts of a sport. */
  getExpertAll: (page: number, sportsId: number, how?: How) =>
    ask(
      '/plan/app-expert-do/zmvExpertList',
      ExpertPageEntity,
      { data: { type: sportsId, expertName: '' }, page, pageSize: 20 },
      how,
    ),
};

const askRank = (path: string, params: object, how?: How) =>
  ask(path, rowsOf(ExpertRankEntity), params, { showLoading: true, ...how });
