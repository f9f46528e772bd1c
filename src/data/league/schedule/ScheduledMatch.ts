import { rewriteTime } from '../../../core/DateFormatUtils';

/** A match of either sport, as a row of a schedule shows it. */
export interface ScheduledMatch {
  /** The match that a tap opens. */
  readonly opens: number | null;
  /** The day above the time. */
  readonly when: string;
  /** Who stands at the left and who at the right. */
  readonly sides: readonly [string, string];
  /** The word in place of a score; null once the match is over. */
  readonly state: string | null;
  readonly result: string | null;
  /** How a match went on after its regular time. */
  readonly note: string | null;
  /** By how much the home side has won, with all that was scored. */
  readonly homeLead: number;
}

export const twoLines = (time: string | null) => rewriteTime(time, 'MM-dd\nHH:mm') ?? '';
