import type { How } from '../core/Load';
import { rowsOf } from '../core/readRows';
import { ExpertPlanFormEntity } from '../plans/ExpertPlanFormEntity';
import { LivePlansEntity } from '../plans/LivePlansEntity';
import { PlanFormDetailEntity, PlanFormEntity } from '../plans/PlanFormEntity';
import { PlanInfoEntity } from '../plans/PlanInfoEntity';
import { PlanPageEntity } from '../plans/Rows';
import { ask } from '../server/ask';
import { LocalStore } from '../server/LocalStore';
import { HotExpertEntity } from './HotExpertEntity';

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

  /** The plans of all experts that are listed under a number: 7 for those that members read for free. */
  getHotPlan: (page: number, pageSize: number, searchType: number, how?: How) =>
    ask('/plan/app-plan-do/lastPlanHotAll', PlanPageEntity, { data: { searchType, sportsId: 0 }, page, pageSize }, how),

  /** Plan forms: those bought (1), of followed experts (2), by streak (3) or by return (4), in one stage or in all. */
  getPlanForm: (type: number, stage: number | null, how?: How) =>
    ask('/plan/app-plan-list/index', rowsOf(PlanFormEntity), { stage, type }, how),

  getPlanFormDetail: (issueId: number, how?: How) =>
    ask('/plan/app-plan-list/detail', PlanFormDetailEntity, { issueId }, how),

  /** The plan form of one expert. */
  getPlanFormList: (expertId: string, how?: How) =>
    ask('/plan/app-plan-list/listByExpert', ExpertPlanFormEntity, { expertId }, how),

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
};
