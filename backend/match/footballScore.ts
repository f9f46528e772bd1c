import { Random } from '../world/Random.ts';
import type { Fixture } from './Match.ts';
import { homeChance } from './odds.ts';
import { shootOut } from './shootOut.ts';

/** The goals of both sides. */
export type Goals = readonly [home: number, away: number];

export interface FootballScore {
  /** After the two halves. */
  regular: Goals;
  /** In extra time and in the penalty shoot-out alone, if there were any. */
  extra: Goals | undefined;
  shootOut: Goals | undefined;
}

/** How a tie of a cup ends, in turn; every other match ends after two halves. */
const cupEndings = ['shootOut', 'halves', 'extraTime', 'halves'] as const;

/** How a match ends when it is played to its end. Tables ask this of thousands, so it is all they need to draw. */
export function footballScore(fixture: Fixture): FootballScore {
  const { id, number, league, seed } = fixture;
  const random = new Random(seed, id, 'score');
  const chance = homeChance(fixture);
  const none = { extra: undefined, shootOut: undefined };
  const goal = (): Goals => (random.chance(chance) ? [1, 0] : [0, 1]);
  const ending = league.cup ? cupEndings[(number / 8) % cupEndings.length]! : 'halves';

  if (ending === 'halves') {
    const most = league.level === 'small' ? 4 : 3;
    const total = random.between(0, most) + random.between(0, most);
    let home = 0;
    for (let i = 0; i < total; i++) home += goal()[0];
    const isLevel = home * 2 === total;
    const [homeMore, awayMore] = league.cup && isLevel ? goal() : [0, 0];
    return { ...none, regular: [home + homeMore, total - home + awayMore] };
  }
  const each = random.between(0, 2);
  if (ending === 'extraTime') return { ...none, regular: [each, each], extra: goal() };
  const scored = shootOut(fixture).filter(({ isGoal }) => isGoal);
  const home = scored.filter(({ isHome }) => isHome).length;
  return { regular: [each, each], extra: [0, 0], shootOut: [home, scored.length - home] };
}
