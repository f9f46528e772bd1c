import type { How } from '../core/Load';
import { rowsOf } from '../core/readRows';
import { ExpertPlanFormEntity } from '../plans/ExpertPlanFormEntity';
import { PlanFormDetailEntity, PlanFormEntity } from '../plans/PlanFormEntity';
import { ask } from '../server/ask';

/** The server's calls about experts and what they publish. */
export const ExpertApi = {
  /** Plan forms: those bought (1), of followed experts (2), by streak (3) or by return (4), in one stage or in all. */
  getPlanForm: (type: number, stage: number | null, how?: How) =>
    ask('/plan/app-plan-list/index', rowsOf(PlanFormEntity), { stage, type }, how),

  getPlanFormDetail: (issueId: number, how?: How) =>
    ask('/plan/app-plan-list/detail', PlanFormDetailEntity, { issueId }, how),

  /** The plan form of one expert. */
  getPlanFormList: (expertId: string, how?: How) =>
    ask('/plan/app-plan-list/listByExpert', ExpertPlanFormEntity, { expertId }, how),
};
