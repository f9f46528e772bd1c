import { Forecast, isSame } from '../plans/Forecast.ts';
import { briefOf, endOf, findMatch, soccer, sportOf } from '../plans/matches.ts';
import { playOf } from '../plans/plays.ts';
import { hour } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { World } from '../world/World.ts';
import type { Model } from './models.ts';

const result = playOf(1001);

/** The id of what a model says about a match; the match can be read from it. */
export const pickId = ({ type }: Model, matchId: number) => matchId * 10 + type;

/** What a model suggests for a football match, from the odds on the morning before. */
export function findPick(world: World, model: Model, id: number) {
  const match = id % 10 === model.type ? findMatch(world, Math.floor(id / 10)) : undefined;
  if (!match || sportOf(match) !== soccer) return undefined;
  const random = new Random(world.seed, id, 'ai');
  return new Forecast(match, result, match.fixture.kickOff - 12 * hour, random);
}

/** The pick as lists and orders show it. */
export const pickRow = (id: number, { match, play, choices, outcomes }: Forecast, now: number) => ({
  ...briefOf(match, now),
  aiMatchId: id,
  aiOption: choices.map(choice => ({
    option: play.options[choice.key],
    odds: `${choice.offer.prices.get(choice.key)}指数`,
    hit: now >= endOf(match) && outcomes.some(outcome => isSame(outcome, choice)),
  })),
});
