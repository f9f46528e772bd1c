import type { Fixtures } from './Fixtures.ts';
import { fateOf } from './fates.ts';
import type { Team } from './leagues.ts';
import type { Match } from './Match.ts';
import type { Player } from './Player.ts';
import { RoundSums } from './RoundSums.ts';
import type { Season } from './Season.ts';

/** What a team, or one of its players, has done in a season. */
export interface Figure {
  team: Team;
  player: Player | null;
  sums: Record<string, number>;
}

/** Adds up what teams and players do. */
export class Figures {
  readonly #figures: Map<number, Figure>;

  /** Goes on from where others stand, which stay as they are. */
  constructor(others?: Figures) {
    this.#figures = new Map(others?.all.map(figure => [keyOf(figure), { ...figure, sums: { ...figure.sums } }]));
  }

  get all() {
    return [...this.#figures.values()];
  }

  add(team: Team, player: Player | null, counts: Readonly<Record<string, number>>) {
    const key = keyOf({ team, player });
    const figure = this.#figures.get(key) ?? { team, player, sums: {} };
    this.#figures.set(key, figure);
    for (const [name, count] of Object.entries(counts)) figure.sums[name] = (figure.sums[name] ?? 0) + count;
  }
}

const keyOf = ({ team, player }: Pick<Figure, 'team' | 'player'>) => (player ?? team).id;

/** The figures of a season at any time, from all matches that count. `read` adds those of a match. */
export const figuresOf = (season: Season, fixtures: Fixtures, read: (match: Match, figures: Figures) => void) =>
  new RoundSums<Figures>(season, fixtures, {
    start: () => new Figures(),
    copy: figures => new Figures(figures),
    add(figures, round, isOver) {
      for (const fixture of season.round(round)) {
        if (fixture.part === 'friendly' || fateOf(fixture) || !isOver(fixture)) continue;
        // The fixtures would keep every match that they make.
        read(fixtures.sport.create(fixture), figures);
      }
    },
  });
