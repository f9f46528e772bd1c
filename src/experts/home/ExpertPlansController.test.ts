import { expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { findPlan } from '../../../backend/plans/findPlan';
import { PlanApi } from '../../plans/PlanApi';
import type { PlanInfoEntity } from '../../plans/PlanInfoEntity';
import { ExpertPlansController } from './ExpertPlansController';

test.each([
  ['/plan/app-expert-do/matchChart', { code: 500 }, true],
  ['/plan/app-expert-do/expertRecord', { status: 502 }, true],
  ['/plan/app-plan-do/expertLastPlan', { code: 500 }, false],
  ['/plan/app-plan-do/planHistory', { status: 502 }, false],
])('whether a pull has brought the plans: without %s, %o', async (path, trouble, isDone) => {
  vi.stubGlobal('requestAnimationFrame', setTimeout);
  const { trouble: troubles, world } = answerInProcess();
  const plan = await PlanApi.getPlanInfo(findPlan(world, { sportsId: 1 })!, { quiet: true });
  const plans = new ExpertPlansController((plan as PlanInfoEntity).expertId!, 1);
  const { rates, record, latest, history } = plans;
  for (const load of [rates, record, latest, history]) expect(await load.look()).toBe(true);
  troubles.always(path, trouble);
  expect(await plans.refresh()).toBe(isDone);
});
