import type { Team } from './leagues.ts';
import type { Result } from './Season.ts';

export type Outcome = 'won' | 'drawn' | 'lost';
export type Venue = 'all' | 'home' | 'away';

/** What a team has reached so far. */
export interface Tally extends Record<Outcome, number> {
  played: number;
  /** Goals, or points in basketball. */
  scored: number;
  conceded: number;
}

const outcomes: readonly Outcome[] = ['lost', 'drawn', 'won'];

/** What is counted of a team at each venue: matches lost, drawn and won, goals scored and conceded. */
const figures = 5;
/** Besides, one number holds the form, two bits for each match: 0 for none, then one more than the outcome. */
const figuresOfTeam = 2 * figures + 1;

/** Adds up the results of some teams. Lists need thousands of them, so the figures lie in one row of numbers. */
export class Tallies {
  readonly #places: ReadonlyMap<Team, number>;
  readonly #figures: Uint32Array;

  /** Goes on from where others stand, which stay as they are. */
  constructor(teams: readonly Team[], others?: Tallies) {
    this.#places = others ? others.#places : new Map(teams.map((team, i) => [team, i * figuresOfTeam]));
    this.#figures = others ? others.#figures.slice() : new Uint32Array(teams.length * figuresOfTeam);
  }

  add(results: readonly Result[]) {
    for (const { fixture, score } of results) {
      this.#count(this.#places.get(fixture.home)!, 0, score[0], score[1]);
      this.#count(this.#places.get(fixture.away)!, figures, score[1], score[0]);
    }
  }

  #count(team: number, venue: number, scored: number, conceded: number) {
    const outcome = 1 + Math.sign(scored - conceded);
    this.#figures[team + venue + outcome]!++;
    this.#figures[team + venue + 3]! += scored;
    this.#figures[team + venue + 4]! += conceded;
    const form = team + 2 * figures;
    this.#figures[form] = ((this.#figures[form]! << 2) | (outcome + 1)) & 0xfffff;
  }

  of(team: Team, venue: Venue): Tally {
    const place = this.#places.get(team)!;
    const read = (figure: number) =>
      (venue === 'away' ? 0 : this.#figures[place + figure]!) +
      (venue === 'home' ? 0 : this.#figures[place + figures + figure]!);
    const [lost, drawn, won] = [read(0), read(1), read(2)];
    return { played: won + drawn + lost, won, drawn, lost, scored: read(3), conceded: read(4) };
  }

  /** The latest ten results, the last one first. */
  formOf(team: Team) {
    const form: Outcome[] = [];
    const bits = this.#figures[this.#places.get(team)! + 2 * figures]!;
    for (let left = bits; left; left >>= 2) form.push(outcomes[(left & 3) - 1]!);
    return form;
  }
}
