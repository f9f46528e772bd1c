import type { How } from '../core/Load';
import { pageOf, rowsOf } from '../core/readRows';
import { optional } from '../core/record';
import { ask } from '../server/ask';
import { userId } from '../server/LocalStore';
import { ExpertPlanFormEntity } from './ExpertPlanFormEntity';
import { LivePlansEntity } from './LivePlansEntity';
import { PlanFormDetailEntity, PlanFormEntity } from './PlanFormEntity';
import { PlanInfoEntity } from './PlanInfoEntity';
import { PlanSearchParamsEntity } from './PlanSearchParamsEntity';
import { plansPerPage, Rows } from './Rows';

/** What a list of plans is limited to, by the keys of the plan menu. */
export type PlanFilter = Partial<Record<'kind' | 'playType' | 'leagueId', string | null>>;

/** The server's calls about plans and plan forms. */
export const PlanApi = {
  /** A plan with what the user may read of it, whatever the reply's code says. */
  getPlanInfo(planId: number, how: How) {
    const params = {
      expertId: '',
      expertType: '1',
      planId: String(planId),
      userId: userId() || 'null',
    };
    return ask('/plan/app-plan-do/planInfo', PlanInfoEntity, params, { ...how, anyCode: true });
  },

  /** The plans of all experts that are listed under a number, such as 7 for those that members read for free. */
  getHotPlan: (page: number, pageSize: number, searchType: number, filter: PlanFilter = {}, how: How) =>
    ask(
      '/plan/app-plan-do/lastPlanHotAll',
      pageOf(Rows, pageSize),
      { data: { searchType, sportsId: 0, ...filter }, page, pageSize },
      how,
    ),

  /** The newest plans of those whom the user follows, all at once. */
  getFollowedPlans: (how: How) =>
    ask(
      '/plan/app-plan-do/lastPlanFocus',
      pageOf(Rows, Number.POSITIVE_INFINITY),
      { userId: userId() || null, sportsId: 0 },
      how,
    ),

  /** The choices by which lists of plans are filtered. */
  getMenu: (how: How) => ask('/plan/app-plan-do/planSearchParams', PlanSearchParamsEntity, undefined, how),

  /** Plan forms: those bought (1), of followed experts (2), by streak (3) or by return (4), in one stage or in all. */
  getPlanForm: (type: number, stage: number | null, how: How) =>
    ask('/plan/app-plan-list/index', rowsOf(PlanFormEntity), { stage, type }, how),

  getPlanFormDetail: (issueId: number, how: How) =>
    ask('/plan/app-plan-list/detail', PlanFormDetailEntity, { issueId }, how),

  /** The plan form of one expert. */
  getPlanFormList: (expertId: string, how: How) =>
    ask('/plan/app-plan-list/listByExpert', optional(ExpertPlanFormEntity), { expertId }, how),

  /** The plans of an expert whose results aren't known yet. */
  getExpertNewViews: (expertId: string, sportsId: number, how: How) =>
    ask('/plan/app-plan-do/expertLastPlan', rowsOf(Rows), { expertId, sportsId, isFree: 1 }, how),

  /** A page of the plans of an expert whose results are known. */
  getPlanHistory(expertId: string, sportsId: number, page: number, how: How) {
    const data = { expertId, sportsId, isFree: 1 };
    const pageSize = 30;
    return ask('/plan/app-plan-do/planHistory', pageOf(Rows, pageSize), { data, page, pageSize }, how);
  },

  /** A page of the plans for a match: one of the lists `matchPlan`, `matchPlanFocus`, `matchPlanFree`, `matchPlanBack` and `matchPlanRed`. */
  getMatchViews(matchId: number, list: string, sportsId: number, page: number, how: How) {
    const follower = list === 'matchPlanFocus' ? userId() || null : '';
    const data = { matchId: String(matchId), userId: follower, sportsId: String(sportsId) };
    return ask(
      `/plan/app-plan-match-do/${list}`,
      pageOf(Rows, plansPerPage),
      { page, pageSize: plansPerPage, data },
      how,
    );
  },

  /** The plans of an expert who talks about a match, and a page of those of others. */
  getLivePlan(matchId: number, expertId: string | null, sportsId: number, page: number, how: How) {
    const data = { matchId: String(matchId), expertId, sportsId: String(sportsId) };
    return ask(
      '/plan/app-plan-do/lastPlanHotWithLive',
      optional(LivePlansEntity),
      { page, pageSize: plansPerPage, data },
      how,
    );
  },

  /** A page of an expert's plans in one league. */
  getExpertLeaguePlan(
    expertId: string | null,
    sportsId: number | null,
    leagueId: number | null,
    page: number,
    how: How,
  ) {
    const data = { expertId, sportsId, leagueId, expertType: sportsId };
    return ask('/plan/app-plan-do/planRecent', pageOf(Rows, plansPerPage), { data, page, pageSize: plansPerPage }, how);
  },
};
