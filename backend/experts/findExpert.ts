import { Call } from '../world/Call.ts';
import type { World } from '../world/World.ts';
import { expertsOf } from './Experts.ts';
import { expertHome } from './home.ts';

/** Finds an expert whose home page tells all this to a guest. */
export function findExpert(world: World, wishes: Record<string, unknown>) {
  const call = new Call(world, {});
  return expertsOf(world).all.find(expert => {
    const home: Record<string, unknown> = expertHome(expert, call);
    return Object.entries(wishes).every(([key, value]) => home[key] === value);
  })?.expertId;
}
