import { Random } from '../world/Random.ts';
import type { Fixture, Side } from './Match.ts';

export interface Kick {
  isHome: Side;
  isGoal: boolean;
}

/** Five kicks for each side in turn, then pairs of them while it is level. It ends as soon as it is decided. */
export function shootOut({ seed, id }: Fixture) {
  const random = new Random(seed, id, 'shoot-out');
  const kicks: Kick[] = [];
  const goals = [0, 0];
  for (let i = 0; ; i++) {
    const isHome = (i % 2) as Side;
    const isGoal = random.chance(0.75);
    kicks.push({ isHome, isGoal });
    if (isGoal) goals[isHome]! += 1;

    const left = [0, 1].map(side => Math.max(0, 5 - Math.floor((i + 2 - side) / 2)));
    const isDecided = [0, 1].some(side => goals[side]! > goals[1 - side]! + left[1 - side]!);
    if (isDecided && (i < 10 || isHome)) return kicks;
  }
}
