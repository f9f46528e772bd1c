import { hour } from '../world/calendar.ts';
import type { Fixtures } from './Fixtures.ts';
import type { Team } from './leagues.ts';
import { step } from './Match.ts';
import { Recent } from './Recent.ts';
import type { Result, Season } from './Season.ts';
import { Table } from './Table.ts';
import { Tallies, type Venue } from './Tallies.ts';

/**
 * The tables of a season at any time, from the matches that are over by then. They take in results every five minutes,
 * so that lists, headers and tables agree.
 */
export class Tables {
  readonly #season: Season;
  readonly #fixtures: Fixtures;
  /** The results of so many rounds, which nobody needs to count again. */
  #counted: { rounds: number; tallies: Tallies };
  #finalOrder: readonly Team[] | undefined;
  /** Lists ask for the present and for the latest kick-offs. */
  readonly #tables = new Recent<number, readonly Table[]>(30);
  readonly #latest = new Recent<number, readonly Result[]>(3);

  constructor(season: Season, fixtures: Fixtures) {
    this.#season = season;
    this.#fixtures = fixtures;
    this.#counted = { rounds: 0, tallies: new Tallies(season.teams) };
  }

  /** One for each group; a cup without groups has none. */
  at(now: number, venue: Venue = 'all'): readonly Table[] {
    const time = Math.floor(now / step);
    return venue === 'all'
      ? this.#tables.get(time, () => this.#make(time * step, venue))
      : this.#make(time * step, venue);
  }

  #make(now: number, venue: Venue) {
    const { groups, league } = this.#season;
    const tallies = this.#tallyAt(now);
    return groups.map(group => new Table(group, tallies, league, this.#fixtures.sport.points, venue));
  }

  /** How a team stands in its table. */
  standingOf(team: Team, now: number) {
    for (const table of this.at(now)) {
      const standing = table.standingOf(team);
      if (standing) return standing;
    }
    return undefined;
  }

  /** The teams of a league after its last match, the champion first. */
  get finalOrder() {
    this.#finalOrder ??= this.at(Number.POSITIVE_INFINITY)[0]!.rows.map(({ team }) => team);
    return this.#finalOrder;
  }

  #tallyAt(now: number) {
    const season = this.#season;
    // What began two days ago is over.
    const settled = season.roundsUntil(now - 48 * hour);
    let { rounds, tallies } = this.#counted;
    if (rounds > settled) [rounds, tallies] = [0, new Tallies(season.teams)];
    for (; rounds < settled; rounds++) if (season.isCounted(rounds)) tallies.add(season.resultsOf(rounds));
    this.#counted = { rounds, tallies };

    const present = new Tallies(season.teams, tallies);
    for (const last = season.roundsUntil(now); rounds < last; rounds++) {
      if (!season.isCounted(rounds)) continue;
      const results = this.#latest.get(rounds, () => season.resultsOf(rounds));
      present.add(results.filter(({ fixture }) => this.#fixtures.isOver(fixture, now)));
    }
    return present;
  }
}
