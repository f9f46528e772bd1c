import { hour } from '../world/calendar.ts';
import type { Fixtures } from './Fixtures.ts';
import type { Fixture } from './Match.ts';
import type { Season } from './Season.ts';

interface Adding<Sums> {
  start: () => Sums;
  copy: (sums: Sums) => Sums;
  /** Adds the matches of a round that are `isOver`. */
  add: (sums: Sums, round: number, isOver: (fixture: Fixture) => boolean) => void;
}

/** Adds up what the matches of a season come to at any time. Those of long ago are counted once. */
export class RoundSums<Sums> {
  readonly #season: Season;
  readonly #fixtures: Fixtures;
  readonly #adding: Adding<Sums>;
  /** The sums of so many rounds. */
  #counted: { rounds: number; sums: Sums };

  constructor(season: Season, fixtures: Fixtures, adding: Adding<Sums>) {
    this.#season = season;
    this.#fixtures = fixtures;
    this.#adding = adding;
    this.#counted = { rounds: 0, sums: adding.start() };
  }

  at(now: number) {
    const { start, copy, add } = this.#adding;
    // What began two days ago is over.
    const settled = this.#season.roundsUntil(now - 48 * hour);
    let { rounds, sums } = this.#counted;
    if (rounds > settled) [rounds, sums] = [0, start()];
    for (; rounds < settled; rounds++) add(sums, rounds, () => true);
    this.#counted = { rounds, sums };

    const present = copy(sums);
    const last = this.#season.roundsUntil(now);
    for (; rounds < last; rounds++) add(present, rounds, fixture => this.#fixtures.isOver(fixture, now));
    return present;
  }
}
