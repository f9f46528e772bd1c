import { minute, second } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import { basketballScore, minutesOf, regularPeriods } from './basketballScore.ts';
import type { Fixture } from './Match.ts';

interface Basket {
  /** Milliseconds after the kick-off. */
  at: number;
  isHome: boolean;
  points: number;
}

/** A foul or a time-out of a side. */
export interface Stop {
  at: number;
  isHome: boolean;
}

/** A quarter, half or overtime, in milliseconds after the kick-off. */
export interface BasketballPeriod {
  from: number;
  end: number;
  /** The minutes on its clock, which stands still now and then. */
  minutes: number;
  baskets: readonly Basket[];
  fouls: readonly Stop[];
  timeOuts: readonly Stop[];
}

export const pointsOf = (baskets: readonly Basket[], isHome: boolean, until = Number.POSITIVE_INFINITY) =>
  baskets.reduce((sum, basket) => sum + (basket.isHome === isHome && basket.at <= until ? basket.points : 0), 0);

/** How many stops a side has had up to a time. */
export const countStops = (stops: readonly Stop[], isHome: boolean, until: number) =>
  stops.filter(stop => stop.isHome === isHome && stop.at <= until).length;

/** What the clock of a period shows at a time: the minutes and seconds left. */
export function clockAt({ from, end, minutes }: BasketballPeriod, at: number) {
  const left = Math.ceil((minutes * 60 * (end - at)) / (end - from));
  return [Math.floor(left / 60), left % 60].map(part => String(part).padStart(2, '0')).join(':');
}

/**
 * What the score board shows of a match: its regular periods, and the overtime if there is one. It knows no players:
 * lists of matches ask for it.
 */
export function playBasketball(fixture: Fixture): BasketballPeriod[] {
  const random = new Random(fixture.seed, fixture.id, 'course');
  const regular = regularPeriods(fixture);
  const periods: BasketballPeriod[] = [];
  for (const [i, [home, away]] of basketballScore(fixture).entries()) {
    const minutes = minutesOf(fixture, i);
    const pause = i === 0 ? 0 : i === regular / 2 ? 15 : 3;
    const from = (periods.at(-1)?.end ?? 0) + pause * minute;
    const end = from + Math.round(minutes * 1.75) * minute;
    const drawTime = () => from + Math.ceil((random.next() * (end - from - second)) / second) * second;

    const baskets = [...throwBaskets(random, home, true, drawTime), ...throwBaskets(random, away, false, drawTime)];
    // A free throw follows a foul of the other side.
    const fouls = baskets.flatMap(({ at, isHome, points }) => (points === 1 ? { at, isHome: !isHome } : []));
    const others = [true, false, random.chance(0.5)].map(isHome => ({ at: drawTime(), isHome }));
    const timeOuts = [true, false].map(isHome => ({ at: drawTime(), isHome }));
    periods.push({
      from,
      end,
      minutes,
      baskets: baskets.sort((a, b) => a.at - b.at),
      fouls: [...fouls, ...others],
      timeOuts,
    });
  }
  return periods;
}

function throwBaskets(random: Random, total: number, isHome: boolean, drawTime: () => number) {
  const baskets: Basket[] = [];
  for (let left = total; left > 0; ) {
    const points = Math.min(left, random.pick([2, 2, 3, 1]));
    baskets.push({ at: drawTime(), isHome, points });
    left -= points;
  }
  return baskets;
}
