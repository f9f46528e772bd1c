import type { Expert } from '../experts/Expert.ts';
import { sportOf } from '../match/bySport.ts';
import type { Match } from '../match/Match.ts';
import { Random } from '../world/Random.ts';
import { Forecast, results } from './Forecast.ts';
import type { Play } from './plays.ts';

/** How a plan with several matches ends when some of them fail. */
const parts: Readonly<Record<string, number>> = { '1/2': 5, '1/3': 6, '2/3': 7 };

interface Traits {
  id: number;
  expert: Expert;
  matches: readonly Match[];
  play: Play;
  publishedAt: number;
  seed: number;
}

/** What an expert publishes: picks for a match, or for several. */
export class Plan {
  readonly id: number;
  readonly expert: Expert;
  readonly matches: readonly Match[];
  readonly play: Play;
  readonly publishedAt: number;
  readonly sportsId: number;
  /** From then on nobody can buy it. */
  readonly begin: number;
  /** From then on its result is known, and everybody may read it. */
  readonly end: number;
  readonly #seed: number;
  #forecasts: readonly Forecast[] | undefined;
  #ending: { result: number; profit: number } | undefined;

  constructor({ id, expert, matches, play, publishedAt, seed }: Traits) {
    this.id = id;
    this.expert = expert;
    this.matches = matches;
    this.play = play;
    this.publishedAt = publishedAt;
    this.sportsId = sportOf(matches[0]!);
    this.begin = Math.min(...matches.map(({ fixture }) => fixture.kickOff));
    this.end = Math.max(...matches.map(match => match.end));
    this.#seed = seed;
  }

  random(subject: string) {
    return new Random(this.#seed, this.id, subject);
  }

  get forecasts() {
    const random = this.random('choices');
    this.#forecasts ??= this.matches.map(match => new Forecast(match, this.play, this.publishedAt, random));
    return this.#forecasts;
  }

  /** The result by its number; 0 as long as it is open. */
  result(now: number) {
    return now < this.end ? results.open : this.ending.result;
  }

  /** How it ends, and what comes back for each coin. */
  get ending() {
    this.#ending ??= end(this.forecasts);
    return this.#ending;
  }
}

export const hasLeague = ({ matches }: Plan, id: number) => matches.some(({ fixture }) => fixture.league.id === id);

function end(forecasts: readonly Forecast[]) {
  const endings = forecasts.map(({ ending }) => ending);
  const count = (wanted: number) => endings.filter(({ result }) => result === wanted).length;
  const [hits, misses] = [count(results.hit), count(results.miss)];
  if (misses) return { result: parts[`${hits}/${endings.length}`] ?? results.miss, profit: 0 };
  const result = hits ? results.hit : count(results.back) ? results.back : results.cancelled;
  return { result, profit: endings.reduce((product, { profit }) => product * profit, 1) };
}
