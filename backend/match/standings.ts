import type { Team } from './leagues.ts';
import type { Fixture, Score } from './Match.ts';

/** A row of a table. */
export interface Standing {
  team: Team;
  /** Counts from 1. */
  rank: number;
  played: number;
  won: number;
  drawn: number;
  lost: number;
  /** Goals, or points in basketball. */
  scored: number;
  conceded: number;
  points: number;
  /** The latest ten results, the last one first. */
  form: readonly Outcome[];
}

export type Outcome = 'won' | 'drawn' | 'lost';

export type Venue = 'all' | 'home' | 'away';

/** The points for a match won, drawn and lost. */
export type Points = readonly [won: number, drawn: number, lost: number];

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

  add({ home, away }: Fixture, [homeScore, awayScore]: Score) {
    this.#count(this.#places.get(home)!, 0, homeScore, awayScore);
    this.#count(this.#places.get(away)!, figures, awayScore, homeScore);
  }

  #count(team: number, venue: number, scored: number, conceded: number) {
    const outcome = 1 + Math.sign(scored - conceded);
    this.#figures[team + venue + outcome]!++;
    this.#figures[team + venue + 3]! += scored;
    this.#figures[team + venue + 4]! += conceded;
    const form = team + 2 * figures;
    this.#figures[form] = ((this.#figures[form]! << 2) | (outcome + 1)) & 0xfffff;
  }

  #formOf(team: number) {
    const form: Outcome[] = [];
    for (let bits = this.#figures[team + 2 * figures]!; bits; bits >>= 2) form.push(outcomes[(bits & 3) - 1]!);
    return form;
  }

  /** The table of some of the teams. Those that are level stay as they came. */
  rank(teams: readonly Team[], points: Points, venue: Venue = 'all'): Standing[] {
    const rows = teams.map(team => {
      const place = this.#places.get(team)!;
      const read = (figure: number) =>
        (venue === 'away' ? 0 : this.#figures[place + figure]!) +
        (venue === 'home' ? 0 : this.#figures[place + figures + figure]!);
      const [lost, drawn, won] = [read(0), read(1), read(2)];
      return {
        team,
        rank: 0,
        played: won + drawn + lost,
        won,
        drawn,
        lost,
        scored: read(3),
        conceded: read(4),
        points: won * points[0] + drawn * points[1] + lost * points[2],
        form: this.#formOf(place),
      };
    });
    const lead = ({ scored, conceded }: Standing) => scored - conceded;
    rows.sort((a, b) => b.points - a.points || lead(b) - lead(a) || b.scored - a.scored);
    for (const [i, row] of rows.entries()) row.rank = i + 1;
    return rows;
  }
}
