import { findMatch, soccer } from '../match/bySport.ts';
import type { Match } from '../match/Match.ts';
import { quote, scoreOf } from '../plans/matches.ts';
import { plansOf } from '../plans/Plans.ts';
import { playOf } from '../plans/plays.ts';
import { dayOf } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { World } from '../world/World.ts';
import { type Model, planCounts } from './models.ts';
import { lookedAt, type Verdict, verdicts } from './verdicts.ts';

/** Of how many matches a model looks at one. */
const shares: Readonly<Record<number, number>> = {
  1: 0.25,
  3: 0.6,
  4: 0.2,
  5: 0.12,
  6: 0.3,
  7: 0.3,
  [planCounts]: 0.6,
};

/** What a model says about a football match. */
export class Pick {
  readonly model: Model;
  readonly match: Match;
  readonly verdict: Verdict;
  /** The match can be read from it. */
  readonly id: number;

  constructor(model: Model, match: Match, verdict: Verdict) {
    this.model = model;
    this.match = match;
    this.verdict = verdict;
    this.id = match.fixture.id * 10 + model.type;
  }

  /** From then on nobody can buy it. */
  get begin() {
    return this.match.fixture.kickOff;
  }

  /** From then on its result is known. */
  get end() {
    return this.match.end;
  }

  /** The options with their prices, and whether they come true. */
  get options() {
    const { options, code } = this.verdict;
    const play = playOf(code);
    const { line, prices } = quote(this.match, code, lookedAt(this.match))!;
    const outcome = this.match.isVoid ? undefined : play.outcome(scoreOf(this.match), Number(line));
    return options.map(key => ({
      name: line === null ? null : `${play.name}${line}`,
      option: play.options[key]!,
      odds: `${prices.get(key)}指数`,
      hit: key === outcome,
    }));
  }

  get isHit() {
    return this.options.some(({ hit }) => hit);
  }
}

/** Nothing for matches that nobody writes about, or when the model has nothing to say about the match. */
export function pickOn(world: World, model: Model, match: Match) {
  if (!plansOf(world).matches(soccer, dayOf(match.fixture.kickOff)).includes(match)) return undefined;
  const random = new Random(world.seed, match.fixture.id, model.type, 'ai');
  if (!random.chance(shares[model.type] ?? 1)) return undefined;
  const verdict = verdicts[model.type]?.(match, world);
  return verdict && new Pick(model, match, verdict);
}

export function findPick(world: World, model: Model, id: number) {
  const match = id % 10 === model.type ? findMatch(world, Math.floor(id / 10)) : undefined;
  return match && pickOn(world, model, match);
}

/** The picks of a model for the matches of a day, by kick-off. */
export const picksOf = (world: World, model: Model, day: number) =>
  plansOf(world)
    .matches(soccer, day)
    .flatMap(match => pickOn(world, model, match) ?? []);
