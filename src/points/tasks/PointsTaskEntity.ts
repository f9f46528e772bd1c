import { rowsOf } from '../../core/readRows';
import { integer, record, text } from '../../core/record';

/** What brings points. */
export class PointsTaskItemEntity extends record({
  /** Names the task when its points are claimed. */
  type: integer,
  title: text,
  msg: text,
  /** With their sign and unit, such as "+20积分". */
  points: text,
  /** 1 when the points can be claimed, 2 when there is something to do, 3 when they have been claimed. */
  status: integer,
  /** The jump to where it is done. */
  path: text,
}) {}

/** What the user has earned, and can earn. */
export class PointsTaskInfoEntity extends record({
  points: integer,
  /** On how many days in a row the user has signed in. */
  signDays: integer,
  list: rowsOf(PointsTaskItemEntity),
}) {}
