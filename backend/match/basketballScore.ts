import { Random } from '../world/Random.ts';
import type { Fixture, Score } from './Match.ts';

export const regularPeriods = ({ league }: Fixture) => (league.halves ? 2 : 4);

const hasOvertime = ({ number }: Fixture) => number % 8 === 2;

/** The minutes on the clock of a period, counted from 0. */
export const minutesOf = (fixture: Fixture, period: number) =>
  period < regularPeriods(fixture) ? 48 / regularPeriods(fixture) : 5;

/** The points of each period. The last regular one ends level before an overtime, and no match ends level. */
export function basketballScore(fixture: Fixture): Score[] {
  const random = new Random(fixture.seed, fixture.id, 'score');
  const regular = regularPeriods(fixture);
  const lead = Math.round((fixture.homeChance - 0.5) * 8);
  const periods: Score[] = [];
  let gap = 0;
  for (let i = 0; i < regular + Number(hasOvertime(fixture)); i++) {
    const minutes = minutesOf(fixture, i);
    const draw = () => random.between(Math.round(minutes * 1.6), Math.round(minutes * 2.7));
    let home = draw() + (i < regular ? lead : 0);
    let away = draw();
    gap += home - away;
    if (i === regular - 1 && hasOvertime(fixture)) {
      if (gap > 0) away += gap;
      else home -= gap;
      gap = 0;
    } else if (i >= regular - 1 && gap === 0) home += 2;
    periods.push([home, away]);
  }
  return periods;
}

export function totalScore(fixture: Fixture): Score {
  let [home, away] = [0, 0];
  for (const [homePoints, awayPoints] of basketballScore(fixture)) {
    home += homePoints;
    away += awayPoints;
  }
  return [home, away];
}
