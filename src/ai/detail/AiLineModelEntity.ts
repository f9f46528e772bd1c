import { rowsOf } from '../../core/readRows';
import { integer, real, record, text } from '../../core/record';

class AiLineMatchInfoEntity extends record({
  guestName: text,
  guestScore90: text,
  homeName: text,
  homeScore90: text,
}) {}

/** What was asked for a match at some time before it. */
export class Values extends record({
  /** For a draw, a home win and a defeat; or, with a handicap, for the home side and the guests. */
  p: real,
  s: real,
  f: real,
  /** The handicap. */
  line: real,
  /** Which of 50 times it is: 1 is the first price, 46 five hours before the match, and 50 its beginning. */
  i: integer,
}) {}

/** How the odds of a match have moved, the oldest first. */
export class AiLineModelEntity extends record({
  matchInfo: AiLineMatchInfoEntity,
  min: real,
  max: real,
  hours: integer,
  list: rowsOf(Values),
  /** What is said of a home win, a draw and a defeat. */
  s: text,
  p: text,
  f: text,
}) {}
