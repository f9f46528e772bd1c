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
  /** By the part of the season that they belong to, such as "table home". */
  readonly #parts: Map<string, Map<number, Figure>>;

  /** Goes on from where others stand, which stay as they are. */
  constructor(others?: Figures) {
    this.#parts = new Map([...(others ? others.#parts : [])].map(([part, figures]) => [part, sumUp([figures])]));
  }

  get all() {
    return this.in('');
  }

  /** What they have done in the parts whose name has this in it. */
  in(name: string) {
    const parts = [...this.#parts].filter(([part]) => part.includes(name));
    return [...sumUp(parts.map(([, figures]) => figures)).values()];
  }

  add(team: Team, player: Player | null, counts: Readonly<Record<string, number>>, part = '') {
    const figures = this.#parts.get(part) ?? new Map<number, Figure>();
    this.#parts.set(part, figures);
    count(figures, { team, player, sums: counts });
  }
}

function sumUp(parts: readonly ReadonlyMap<number, Figure>[]) {
  const sum = new Map<number, Figure>();
  for (const part of parts) for (const figure of part.values()) count(sum, figure);
  return sum;
}

function count(figures: Map<number, Figure>, { team, player, sums }: Readonly<Figure>) {
  const key = (player ?? team).id;
  const figure = figures.get(key);
  if (!figure) figures.set(key, { team, player, sums: { ...sums } });
  else for (const name in sums) figure.sums[name] = (figure.sums[name] ?? 0) + sums[name]!;
}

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
