import type { Expert } from '../experts/Expert.ts';
import { type Forecast, results } from './Forecast.ts';

/** How a stage or an issue stands, as the server numbers it. */
export const states = { waiting: 0, running: 1, hit: 2, missed: 3, back: 4 };

/** The coins on each stage, so that a hit makes up for the misses before it. */
const stakes = [1, 3, 9, 27, 81];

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
    return Math.max(...this.forecasts.map(({ match }) => match.end));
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
