import type { Deduction } from './deductions.ts';
import type { League, Team } from './leagues.ts';
import type { Group } from './Season.ts';
import type { Sport } from './Sport.ts';
import type { Outcome, Tallies, Tally, Venue } from './Tallies.ts';

/** A row of a table. */
export interface Standing extends Tally {
  team: Team;
  /** Counts from 1. */
  rank: number;
  points: number;
  /** Why it has fewer points than its results would give it. */
  deduction: Deduction | null;
  /** The latest ten results at any venue, the last one first. */
  form: readonly Outcome[];
  /** Whether the place leads up or on, or down. */
  mark: 'up' | 'down' | null;
}

/** How the teams of a group stand. Those that are level stay in the order of the season before. */
export class Table {
  /** Of the group; the table of a league has none. */
  readonly name: string | null;
  readonly #teams: readonly Team[];
  readonly #tallies: Tallies;
  readonly #league: League;
  readonly #sport: Pick<Sport, 'points' | 'ranksByRate'>;
  readonly #venue: Venue;
  readonly #deduction: Deduction | undefined;

  constructor(
    { name, teams }: Group,
    tallies: Tallies,
    league: League,
    sport: Pick<Sport, 'points' | 'ranksByRate'>,
    venue: Venue,
    deduction?: Deduction,
  ) {
    this.name = name;
    this.#tallies = tallies;
    this.#league = league;
    this.#sport = sport;
    this.#venue = venue;
    this.#deduction = deduction;
    const values = new Map(teams.map(team => [team, this.#valuesOf(team, tallies.of(team, venue))]));
    this.#teams = teams.toSorted((a, b) => {
      const [first, second] = [values.get(a)!, values.get(b)!];
      return second[0] - first[0] || second[1] - first[1] || second[2] - first[2];
    });
  }

  /** Points first, then the difference, then what was scored. */
  #valuesOf(team: Team, tally: Tally) {
    const points = this.#pointsOf(team, tally) / (this.#sport.ranksByRate ? tally.played || 1 : 1);
    return [points, tally.scored - tally.conceded, tally.scored] as const;
  }

  #pointsOf(team: Team, { won, drawn, lost }: Tally) {
    const { points: worth } = this.#sport;
    const points = won * worth.won + drawn * worth.drawn + lost * worth.lost;
    return points - (this.#deductionOf(team)?.points ?? 0);
  }

  #deductionOf(team: Team) {
    return team === this.#deduction?.team ? this.#deduction : null;
  }

  get rows() {
    return this.#teams.map((_, i) => this.#row(i));
  }

  standingOf(team: Team) {
    const place = this.#teams.indexOf(team);
    return place < 0 ? undefined : this.#row(place);
  }

  #row(place: number): Standing {
    const { up, down } = this.#league;
    const team = this.#teams[place]!;
    const tally = this.#tallies.of(team, this.#venue);
    return {
      team,
      rank: place + 1,
      ...tally,
      points: this.#pointsOf(team, tally),
      deduction: this.#deductionOf(team),
      form: this.#tallies.formOf(team),
      mark: place < up ? 'up' : place >= this.#teams.length - down ? 'down' : null,
    };
  }
}
