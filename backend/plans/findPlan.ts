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
