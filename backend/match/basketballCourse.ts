import { minute, second } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { Fixture } from './Match.ts';
import { homeChance } from './odds.ts';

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
export function playBasketball(fixture: Fixture, hasOvertime: boolean): BasketballPeriod[] {
  const { league, seed, id } = fixture;
  const random = new Random(seed, id);
  const regular = league.halves ? 2 : 4;
  const lead = Math.round((homeChance(fixture) - 0.5) * 8);
  const periods: BasketballPeriod[] = [];
  const total = (isHome: boolean) => periods.reduce((sum, { baskets }) => sum + pointsOf(baskets, isHome), 0);

  for (let i = 0; i < regular + (hasOvertime ? 1 : 0); i++) {
    const isOvertime = i === regular;
    const minutes = isOvertime ? 5 : 48 / regular;
    const pause = i === 0 ? 0 : i === regular / 2 ? 15 : 3;
    const from = (periods.at(-1)?.end ?? 0) + pause * minute;
    const end = from + Math.round(minutes * 1.75) * minute;

    let home = random.between(Math.round(minutes * 1.6), Math.round(minutes * 2.7)) + (isOvertime ? 0 : lead);
    let away = random.between(Math.round(minutes * 1.6), Math.round(minutes * 2.7));
    if (i >= regular - 1) {
      // Only the overtime, if there is one, makes a winner.
      const gap = total(true) + home - total(false) - away;
      const isLast = isOvertime || !hasOvertime;
      if (!isLast && gap > 0) away += gap;
      else if (!isLast) home -= gap;
      else if (gap === 0) home += 2;
    }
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
