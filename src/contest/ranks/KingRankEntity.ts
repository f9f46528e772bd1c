import { rowsOf } from '../../core/readRows';
import { integer, listOf, record, text } from '../../core/record';
import { DayTabEntity } from '../../kit/days/DayTabEntity';

/** The place of a user in a rank. */
export class KingRankItemEntity extends record({
  id: integer,
  userId: text,
  logo: text,
  name: text,
  /** How many tickets they have won. */
  score: integer,
  /** The place, or why there is none. */
  sort: text,
}) {}

/** A rank of the contest: its periods, and the rows of one. */
export class KingRankEntity extends record({ days: listOf(DayTabEntity), list: rowsOf(KingRankItemEntity) }) {}
