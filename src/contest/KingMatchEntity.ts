import { integer, listOf, named, record, text } from '../core/record';

/** How many guesses a user has left. */
const counts = {
  /** The free ones. */
  sendCount: integer,
  /** Those that came with a recharge. */
  saveCount: integer,
};

export class KingCountsEntity extends record(counts) {}

/** A match of the contest, with what the user has guessed. */
export class KingMatchEntity extends record({
  ...counts,
  id: named('matchId', integer),
  leagueName: text,
  matchTime: text,
  homeLogo: text,
  homeName: text,
  guestLogo: text,
  guestName: text,
  /** Stands between the teams: a score or a time, or how the match stands. */
  guessTime: text,
  /** What a tap on the match offers. */
  guessStatus: text,
  /** 1 while the match can be guessed. */
  status: integer,
  /** What the user has guessed, as `PlayTypeUtils` writes it. */
  item: text,
  /** The goals that the home side is given before the result counts. */
  spfLine: integer,
  /** What comes back for a win of the home side, a draw and a win of the guests. */
  spfOdds: listOf(text),
  /** The same for no goal to seven and more. */
  jqsOdds: listOf(text),
  /** The result that has come true: 3, 1 or 0. */
  spf: integer,
  /** How many goals have fallen, 7 at most. */
  zjq: integer,
}) {}
