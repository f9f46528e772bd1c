import { type Figures, figuresOf } from '../match/Figures.ts';
import type { Fixtures } from '../match/Fixtures.ts';
import type { RoundSums } from '../match/RoundSums.ts';
import type { Season } from '../match/Season.ts';
import { readBasketball } from './basketballRankings.ts';
import { readFootball } from './footballRankings.ts';

/** The sums of the seasons that somebody has asked for. */
const known = new WeakMap<Season, RoundSums<Figures>>();

/** What the teams and players of a season have done by a time. */
export function figuresIn(season: Season, fixtures: Fixtures, now: number) {
  const sums = known.get(season) ?? figuresOf(season, fixtures, fixtures.sportId === 1 ? readFootball : readBasketball);
  known.set(season, sums);
  return sums.at(now);
}
