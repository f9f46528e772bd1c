import type { ScheduledMatch } from './ScheduledMatch';
import type { ScheduleRound } from './ScheduleRound';

export const matchHeight = 48;

/** A row of a schedule: the name of a round, or one of its matches. */
export type ScheduleRow =
  { id: string; title: string; height: number } | { id: string; match: ScheduledMatch; place: number };

/**
 * A season's schedule as the rows of one list. All heights are known before anything is drawn, so that the list opens and
 * goes anywhere at once.
 */
export class ScheduleLayout {
  readonly rows: readonly ScheduleRow[];
  /** Where each round starts. */
  readonly #tops: readonly number[];

  constructor(
    readonly rounds: readonly ScheduleRound[],
    readonly headingHeight: number,
  ) {
    this.rows = rounds.flatMap(({ name, matches }, i) => [
      { id: headingId(i), title: name, height: headingHeight },
      ...matches.map((match, place) => ({ id: `${i} ${place}`, match, place })),
    ]);
    let top = 0;
    this.#tops = rounds.map(({ matches }) => {
      const start = top;
      top += headingHeight + matches.length * matchHeight;
      return start;
    });
  }

  /** The rows that are no match, with their height. */
  get headings() {
    return this.rounds.map((_, i) => [headingId(i), this.headingHeight] as const);
  }

  /** The round at the top of the list that has been scrolled so far. Browsers stop a fraction of a pixel short. */
  roundAt(scrollTop: number) {
    return Math.max(
      0,
      this.#tops.findLastIndex(top => top <= scrollTop + 1),
    );
  }

  /** Where the first match of a round stands. Its name is told above the list already. */
  firstMatchOf(round: number) {
    return this.#tops[round]! + this.headingHeight;
  }

  /** Where the list stands when it opens at a round. */
  openingAt(round: number) {
    const { opensAt, matches } = this.rounds[round]!;
    if (opensAt === undefined) return this.firstMatchOf(round);
    return this.#tops[round]! + opensAt * (this.headingHeight + matches.length * matchHeight);
  }
}

const headingId = (round: number) => `round ${round}`;
