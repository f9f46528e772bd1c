import type { Fate } from './fates.ts';
import type { LeagueBook } from './LeagueBook.ts';
import type { Fixture, Match, Score } from './Match.ts';
import type { Outcome } from './Tallies.ts';

/** What tells the two sports apart when matches are drawn. */
export interface Sport {
  id: number;
  addLeagues: (book: LeagueBook) => void;
  /** About how many matches kick off every five minutes. */
  kickOffs: number;
  /** The steps between two matches of a small league's round. These spread shoot-outs and overtimes evenly over the day. */
  pause: number;
  points: Record<Outcome, number>;
  /** Whether tables go by the points for each match: teams may not have played equally many. */
  ranksByRate: boolean;
  /** The score that counts in tables. */
  scoreOf: (fixture: Fixture) => Score;
  /** Who goes on in a cup. */
  homeWins: (fixture: Fixture) => boolean;
  create: (fixture: Fixture) => Match;
  /** How the server numbers a match that is over, and those that were not played to their end. */
  finished: number;
  fates: Record<Fate['kind'], number | string>;
}
