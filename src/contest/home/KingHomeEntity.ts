import { rowsOf } from '../../core/readRows';
import { integer, listOf, record } from '../../core/record';
import { DayTabEntity } from '../../kit/days/DayTabEntity';
import { KingMatchEntity } from '../KingMatchEntity';

/** A day of the contest, and what there is around it. */
export class KingHomeEntity extends record({
  /** What a guest would have: users ask for their own. */
  saveCount: integer,
  sendCount: integer,
  /** Whether each of the ranks is open: 1 for yes. */
  dayRank: integer,
  weekRank: integer,
  monthRank: integer,
  dayList: listOf(DayTabEntity),
  list: rowsOf(KingMatchEntity),
}) {}
