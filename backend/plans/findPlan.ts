import { expertsOf } from '../experts/Experts.ts';
import { Call } from '../world/Call.ts';
import type { World } from '../world/World.ts';
import { planFormsOf } from './PlanForms.ts';
import { plansOf } from './Plans.ts';
import { planInfo } from './planInfo.ts';

/** Finds a plan of the last days whose page tells all this to a guest. Lists are named by their length. */
export function findPlan(world: World, wishes: Record<string, unknown>) {
  const call = new Call(world, {});
  return expertsOf(world)
    .all.flatMap(expert => expert.sports.flatMap(sportsId => plansOf(world).ofExpert(expert, sportsId, call.now, 2)))
    .find(plan => {
      const info: Record<string, unknown> = planInfo(plan, call);
      const told = (key: string) => (Array.isArray(info[key]) ? info[key].length : info[key]);
      return Object.entries(wishes).every(([key, value]) => told(key) === value);
    })?.id;
}

/** Finds an issue of a plan form that stands so, with as many stages. */
export function findIssue(world: World, { state, stages }: { state: number; stages: number }) {
  const time = world.now();
  return planFormsOf(world)
    .all(time)
    .find(issue => issue.state(time) === state && issue.stages(time).length === stages)?.id;
}
