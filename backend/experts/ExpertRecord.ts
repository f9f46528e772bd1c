import { results } from '../plans/Forecast.ts';
import type { Plan } from '../plans/Plan.ts';
import { plansOf } from '../plans/Plans.ts';
import type { Call } from '../world/Call.ts';
import { hour } from '../world/calendar.ts';
import { kept } from '../world/kept.ts';
import type { World } from '../world/World.ts';
import type { Expert } from './Expert.ts';
import { streaks } from './streaks.ts';

/** The results whose stamp is red: those with several matches need only one that hits. */
const reds = [1, 5, 6, 7];

const isRed = (plan: Plan) => reds.includes(plan.ending.result);

/** Without the noise of fractions: what is 115 must not be written as 114. */
const percentOf = (sum: number, total: number) => (total ? Math.round((sum / total) * 10_000) / 100 : 0);

/** What an expert has shown. Plans that were cancelled or gave the stakes back don't count. */
export class ExpertRecord {
  /** The newest first. */
  readonly plans: readonly Plan[];
  readonly #now: number;

  constructor(plans: readonly Plan[], now: number) {
    this.#now = now;
    this.plans = plans.filter(plan => now >= plan.end && (isRed(plan) || plan.ending.result === results.miss));
  }

  /** The record in some of the plans. */
  within(fits: (plan: Plan) => boolean) {
    return new ExpertRecord(this.plans.filter(fits), this.#now);
  }

  /** The record in what has ended in the last days. */
  lately(days: number) {
    return this.within(({ end }) => end >= this.#now - days * 24 * hour);
  }

  /** How many of the last ones were red. */
  hits(of = this.plans.length) {
    const plans = this.plans.slice(0, of);
    const count = plans.filter(isRed).length;
    return { total: plans.length, count, percent: percentOf(count, plans.length) };
  }

  /** What has come back for 100 coins on each of the last ones. */
  back(of = this.plans.length) {
    const plans = this.plans.slice(0, of);
    const sum = plans.reduce((sum, { ending }) => sum + ending.profit, 0);
    return { total: plans.length, percent: percentOf(sum, plans.length) };
  }

  /** How many red ones stand together at the end; below zero as many black ones. */
  get run() {
    const [newest] = this.plans;
    return newest ? this.#streaks.first * (isRed(newest) ? 1 : -1) : 0;
  }

  get streak() {
    return Math.max(0, this.run);
  }

  get longestStreak() {
    return this.#streaks.longest;
  }

  get #streaks() {
    return streaks(this.plans.map(isRed));
  }

  /** What the record lets an expert boast of: nothing, or up to two tags. */
  get tags() {
    const { total, count } = this.hits(10);
    return [
      ...(total === 10 && count >= 6 ? [`近10中${count}`] : []),
      ...(this.streak >= 2 ? [`${this.streak}连红`] : []),
    ];
  }
}

/** The latest of each expert and sport: a list asks for the same ones again and again. */
const latestIn = kept((_: World) => new Map<string, { now: number; record: ExpertRecord }>());

export function recordOf(expert: Expert, sportsId: number, { world, now }: Pick<Call, 'world' | 'now'>) {
  const key = `${expert.number} ${sportsId}`;
  const known = latestIn(world).get(key);
  if (known?.now === now) return known.record;
  const record = new ExpertRecord(plansOf(world).ofExpert(expert, sportsId, now), now);
  latestIn(world).set(key, { now, record });
  return record;
}
