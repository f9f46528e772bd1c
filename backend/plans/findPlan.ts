import { Call } from '../world/Call.ts';
import type { World } from '../world/World.ts';
import { planInfo } from './planInfo.ts';

/** Finds a plan of the last days whose page tells all this to a guest. */
export function findPlan(world: World, { matches, ...wishes }: Record<string, unknown>) {
  const call = new Call(world, {});
  const { experts, plans } = world;
  return experts.all
    .flatMap(expert => expert.sports.flatMap(sportsId => plans.ofExpert(expert, sportsId, call.now, 2)))
    .filter(plan => matches === undefined || plan.matches.length === matches)
    .find(plan => {
      const info: Record<string, unknown> = planInfo(plan, call);
      return Object.entries(wishes).every(([key, value]) => info[key] === value);
    })?.id;
}

/** Finds an issue of a plan form that stands so, with as many stages. */
export function findIssue({ planForms, now }: World, { state, stages }: { state: number; stages: number }) {
  const time = now();
  return planForms.experts
    .flatMap(expert => planForms.of(expert, time))
    .find(issue => issue.state(time) === state && issue.stages(time).length === stages)?.id;
}
