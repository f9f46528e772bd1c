import { deductionIn } from './deductions.ts';
import type { Fixtures } from './Fixtures.ts';
import type { Team } from './leagues.ts';
import { step } from './Match.ts';
import { Recent } from './Recent.ts';
import { RoundSums } from './RoundSums.ts';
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
  readonly #tallies: RoundSums<Tallies>;
  #finalOrder: readonly Team[] | undefined;
  /** Lists ask for the present and for the latest kick-offs. */
  readonly #tables = new Recent<number, readonly Table[]>(30);
  readonly #latest = new Recent<number, readonly Result[]>(3);

  constructor(season: Season, fixtures: Fixtures) {
    this.#season = season;
    this.#fixtures = fixtures;
    this.#tallies = new RoundSums(season, fixtures, {
      start: () => new Tallies(season.teams),
      copy: tallies => new Tallies(season.teams, tallies),
      add: (tallies, round, isOver) => {
        if (!season.isCounted(round)) return;
        const results = this.#latest.get(round, () => season.resultsOf(round));
        tallies.add(results.filter(({ fixture }) => isOver(fixture)));
      },
    });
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
    const { sport, seed } = this.#fixtures;
    const tallies = this.#tallies.at(now);
    const deduction = venue === 'all' && sport.id === 1 ? deductionIn(this.#season, seed) : undefined;
    return groups.map(group => new Table(group, tallies, league, sport, venue, deduction));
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
}
