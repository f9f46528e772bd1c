import type { Expert } from '../experts/Expert.ts';
import type { Match } from '../match/Match.ts';
import { dayOf, hour, startOf } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { World } from '../world/World.ts';
import { Forecast, results } from './Forecast.ts';
import { endOf, soccer } from './matches.ts';
import { playOf } from './plays.ts';

/** How a stage or an issue stands, as the server numbers it. */
export const states = { waiting: 0, running: 1, hit: 2, missed: 3, back: 4 };

/** The coins on each stage, so that a hit makes up for the misses before it. */
const stakes = [1, 3, 9, 27, 81];

const menu = [1001, 1002, 1006, 1007].map(playOf);

/** One try of an issue. */
export class Stage {
  readonly number: number;
  readonly publishedAt: number;
  readonly forecasts: readonly Forecast[];

  constructor(number: number, publishedAt: number, forecasts: readonly Forecast[]) {
    this.number = number;
    this.publishedAt = publishedAt;
    this.forecasts = forecasts;
  }

  get begin() {
    return Math.min(...this.forecasts.map(({ match }) => match.fixture.kickOff));
  }

  get end() {
    return Math.max(...this.forecasts.map(({ match }) => endOf(match)));
  }

  /** All of its matches must hit. */
  get ending() {
    const endings = this.forecasts.map(({ ending }) => ending.result);
    if (endings.includes(results.miss)) return states.missed;
    return endings.includes(results.hit) ? states.hit : states.back;
  }

  state(now: number) {
    return now < this.end ? states.running : this.ending;
  }

  /** What comes back for all coins since the first stage, if it hits: with its own odds, or the lowest of its choices. */
  back(kind: 'real' | 'least') {
    const odds = this.forecasts.map(({ ending, choices }) => {
      const prices = choices.map(({ offer, key }) => Number(offer.prices.get(key)) / choices.length);
      return kind === 'real' ? ending.profit : Math.min(...prices);
    });
    const spent = stakes.slice(0, this.number).reduce((sum, stake) => sum + stake, 0);
    return odds.reduce((product, factor) => product * factor, stakes[this.number - 1]! / spent);
  }
}

/** A series of tries that ends with the first hit. It is sold as a whole. */
export class Issue {
  readonly id: number;
  readonly number: number;
  readonly expert: Expert;
  readonly price: number;
  readonly #stages: readonly Stage[];

  constructor(id: number, number: number, expert: Expert, price: number, stages: readonly Stage[]) {
    this.id = id;
    this.number = number;
    this.expert = expert;
    this.price = price;
    this.#stages = stages;
  }

  /** Those that have come so far. */
  stages(now: number) {
    const hit = this.#stages.findIndex(stage => stage.ending === states.hit);
    return this.#stages.slice(0, hit < 0 ? undefined : hit + 1).filter(({ publishedAt }) => publishedAt <= now);
  }

  /** Running until a stage hits or the last one has missed; between two stages it waits. */
  state(now: number) {
    const last = this.stages(now).at(-1);
    if (!last) return states.waiting;
    const state = last.state(now);
    if (state === states.running || state === states.hit) return state;
    return last === this.#stages.at(-1) ? states.missed : states.waiting;
  }

  isOver(now: number) {
    return [states.hit, states.missed].includes(this.state(now));
  }

  /** As long as the newest stage has not begun. */
  isOnSale(now: number) {
    const last = this.stages(now).at(-1);
    return last !== undefined && this.state(now) === states.running && now < last.begin;
  }
}

/** The football experts who sell plan forms. One issue follows the other, so each follows from its number. */
export class PlanForms {
  readonly #world: World;
  readonly #issues = new Map<number, Issue>();

  constructor(world: World) {
    this.#world = world;
  }

  get experts() {
    return this.#world.experts.of(soccer).filter(hasPlanForms);
  }

  find(id: number) {
    const expert = this.#world.experts.all[id % 1000];
    const nth = Math.floor(id / 1000);
    const isNear = Math.abs(nth * lengthOf(expert) - dayOf(this.#world.now())) < 400;
    return expert && hasPlanForms(expert) && isNear ? this.#issue(expert, nth) : undefined;
  }

  /** Those of an expert whose first stage has come, the newest first. */
  of(expert: Expert, now: number, count = 12) {
    const newest = Math.floor(dayOf(now) / lengthOf(expert));
    return Array.from({ length: count }, (_, i) => this.#issue(expert, newest - i)).filter(
      issue => issue.stages(now).length,
    );
  }

  #issue(expert: Expert, nth: number) {
    const id = nth * 1000 + expert.number;
    const known = this.#issues.get(id) ?? this.#write(id, expert, nth);
    this.#issues.set(id, known);
    return known;
  }

  /** One stage a day, but for those without matches. */
  #write(id: number, expert: Expert, nth: number) {
    const random = new Random(this.#world.seed, id, 'issue');
    const stages: Stage[] = [];
    for (let i = 0; i < lengthOf(expert); i++) {
      const publishedAt = startOf(nth * lengthOf(expert) + i) + 10 * hour;
      const forecasts = this.#pick(publishedAt, random);
      if (forecasts.length) stages.push(new Stage(stages.length + 1, publishedAt, forecasts));
    }
    return new Issue(id, 1 + (nth % 500), expert, random.pick([18, 28, 58, 128]), stages);
  }

  /** Takes one or two matches that leave time to buy. */
  #pick(publishedAt: number, random: Random) {
    const matches = this.#world.plans
      .matches(soccer, dayOf(publishedAt))
      .filter(({ fixture }) => fixture.kickOff >= publishedAt + 4 * hour);
    const chosen = new Set<Match>(matches.length ? [random.pick(matches)] : []);
    if (matches.length && random.chance(0.2)) chosen.add(random.pick(matches));
    const play = random.pick(menu);
    return [...chosen].map(match => new Forecast(match, play, publishedAt, random));
  }
}

export const hasPlanForms = ({ number }: Expert) => number % 5 === 2;

/** The days, and so the most stages, of an issue. */
const lengthOf = (expert: Expert | undefined) => (expert && expert.number % 2 ? 3 : 5);
