import { minute, second } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import { basketballScore, minutesOf, regularPeriods } from './basketballScore.ts';
import type { Fixture } from './Match.ts';

export interface Basket {
  /** Milliseconds after the kick-off. */
  at: number;
  isHome: boolean;
  points: number;
}

/** A quarter, half or overtime, in milliseconds after the kick-off. */
export interface BasketballPeriod {
  from: number;
  end: number;
  /** The minutes on its clock, which stands still now and then. */
  minutes: number;
  baskets: readonly Basket[];
}

export const pointsOf = (baskets: readonly Basket[], isHome: boolean, until = Number.POSITIVE_INFINITY) =>
  baskets.reduce((sum, basket) => sum + (basket.isHome === isHome && basket.at <= until ? basket.points : 0), 0);

/** All that happens in a match: its regular periods, and the overtime if there is one. */
export function playBasketball(fixture: Fixture): BasketballPeriod[] {
  const random = new Random(fixture.seed, fixture.id);
  const regular = regularPeriods(fixture);
  const periods: BasketballPeriod[] = [];
  for (const [i, [home, away]] of basketballScore(fixture).entries()) {
    const minutes = minutesOf(fixture, i);
    const pause = i === 0 ? 0 : i === regular / 2 ? 15 : 3;
    const from = (periods.at(-1)?.end ?? 0) + pause * minute;
    const end = from + Math.round(minutes * 1.75) * minute;
    const baskets = [...throwBaskets(random, home, true, from, end), ...throwBaskets(random, away, false, from, end)];
    periods.push({ from, end, minutes, baskets: baskets.sort((a, b) => a.at - b.at) });
  }
  return periods;
}

function throwBaskets(random: Random, total: number, isHome: boolean, from: number, end: number) {
  const baskets: Basket[] = [];
  for (let left = total; left > 0; ) {
    const points = Math.min(left, random.pick([2, 2, 3, 1]));
    const at = from + Math.ceil((random.next() * (end - from - second)) / second) * second;
    baskets.push({ at, isHome, points });
    left -= points;
  }
  return baskets;
}
