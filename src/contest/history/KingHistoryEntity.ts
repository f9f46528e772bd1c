import { rowsOf } from '../../core/readRows';
import { integer, named, record, text } from '../../core/record';
import { PlanMatchPlaysEntity } from '../../plans/PlanMatchPlaysEntity';

/** What the user has guessed in a match, and what has become of it. */
export class KingGuessRecordEntity extends record({
  matchId: integer,
  leagueName: text,
  matchTime: text,
  homeName: text,
  homeScore: text,
  guestName: text,
  guestScore: text,
  /** The guess, as `PlayTypeUtils` writes it. */
  item: text,
  /** The results of the plays. */
  itemShowList: rowsOf(PlanMatchPlaysEntity),
  /** What the guess has brought, such as "23球票". */
  scoreStr: text,
  createTime: text,
}) {}

/** The guesses of a day. */
export class KingHistoryEntity extends record({
  id: named('guessDate', text),
  list: rowsOf(KingGuessRecordEntity),
  /** What the day has brought. */
  scoreDate: text,
  /** A note on the day. */
  scoreExt: text,
}) {}
