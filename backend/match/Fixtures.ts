import { dayOf, hour, startOf } from '../world/calendar.ts';
import { type League, makeLeagues } from './leagues.ts';
import { type Fixture, type Match, step } from './Match.ts';
import type { Sport } from './sports.ts';

const slots = (24 * hour) / step;

/** Far in the future, yet still a date. */
const lastNumber = 1e9;

/**
 * All matches of a sport. Each follows from its number, which counts on from day to day, so nothing is stored and
 * every answer finds the same match.
 *
 * Goals every half minute need far more matches than lists should show. So most of them belong to small leagues and
 * are listed only for the hours around their kick-off; those of the larger leagues are listed on their day, however far away.
 */
export class Fixtures {
  readonly sportId: number;
  readonly leagues: readonly League[];
  readonly #sport: Sport;
  readonly #seed: number;
  readonly #shownBefore: number;
  readonly #shownAfter: number;
  readonly #matches = new Map<number, Match>();

  /** `matches` is about how many the list of the present shows. */
  constructor(sport: Sport, seed: number, matches: number) {
    this.sportId = sport.id;
    this.#sport = sport;
    this.#seed = seed;
    this.leagues = makeLeagues(sport.leagues, sport.id * 100 + 1, seed);
    const shown = (matches / sport.kickOffs) * step;
    this.#shownBefore = shown / 3;
    this.#shownAfter = (shown * 2) / 3;
  }

  find(id: number) {
    const known = this.#matches.get(id);
    const number = (id - this.#sport.id) / 10;
    if (known || !Number.isInteger(number) || number < 0 || number > lastNumber) return known;

    const match = this.#sport.create(this.#draw(id, number));
    this.#matches.set(id, match);
    return match;
  }

  /** What is played around the time `now`, by kick-off: about thirty hours. */
  current(now: number) {
    return this.listed(now - Math.max(12 * hour, this.#shownAfter), now + Math.max(18 * hour, this.#shownBefore), now);
  }

  /** The matches that kick off from `from` up to `to`, by time, as far as they are listed at the time `now`. */
  listed(from: number, to: number, now: number) {
    const { kickOffs, largeEvery, id } = this.#sport;
    const matches: Match[] = [];
    for (let day = dayOf(from); day <= dayOf(to); day++) {
      const start = startOf(day);
      for (let slot = 0; slot < slots; slot++) {
        const kickOff = start + slot * step;
        if (kickOff < from || kickOff >= to) continue;
        const isNear = kickOff > now - this.#shownAfter && kickOff < now + this.#shownBefore;
        for (let i = 0; i < kickOffs; i++) {
          const number = (day * slots + slot) * kickOffs + i;
          if (isNear || isLarge(number, day, largeEvery)) matches.push(this.find(number * 10 + id)!);
        }
      }
    }
    return matches;
  }

  #draw(id: number, number: number): Fixture {
    const { kickOffs, largeEvery, cupEvery } = this.#sport;
    const slot = Math.floor(number / kickOffs);
    const day = Math.floor(slot / slots);
    const isCup = number % cupEvery === 0;
    const count = Math.floor(number / (isCup ? cupEvery : 1));
    // Every other match of the larger leagues is one of the first level.
    const turn = Math.floor(count / largeEvery);
    const level = isLarge(number, day, largeEvery) ? (turn % 2 ? 'first' : 'second') : 'small';

    const leagues = this.leagues.filter(league => league.level === level && Boolean(league.cup) === isCup);
    const nth = level === 'small' ? count : Math.floor(turn / 2);
    const league = leagues[nth % leagues.length]!;
    const [home, away] = pair(league, Math.floor(nth / leagues.length));
    return { id, number, kickOff: startOf(day) + (slot % slots) * step, league, home, away, seed: this.#seed };
  }
}

/** One day in six is free in the larger leagues. */
const isLarge = (number: number, day: number, largeEvery: number) => day % 6 !== 0 && number % largeEvery === 0;

/** Half of the teams meet the other half, in another order each round. */
function pair({ teams }: League, nth: number) {
  const half = teams.length / 2;
  const round = Math.floor(nth / half);
  const one = teams[nth % half]!;
  const other = teams[half + ((nth + round) % half)]!;
  return round % 2 ? ([other, one] as const) : ([one, other] as const);
}
