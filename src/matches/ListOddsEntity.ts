import { integer, record, text } from '../core/record';

/** The odds of one company for one play type of a match. */
export class ListOddsEntity extends record({
  /** The play type: 1001 result, 1006 handicap, 1007 goals; 2001, 2002 and 2003 the same for basketball. */
  p: integer,
  /** The company. */
  c: integer,
  cn: text,
  d: text,
  /** The line of a handicap or a total. */
  l: text,
  /** The initial and the live odds, each the JSON text of a list of items and their prices. */
  o1: text,
  o2: text,
}) {}
