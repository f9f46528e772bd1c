import { record, text, truth } from '../../core/record';

/** A day in a strip of dates. */
export class DayTabEntity extends record({
  /** Whether everything that was said about the day has come true. */
  allHit: truth,
  /** As "yyyy-MM-dd". */
  day: text,
  /** Names the day in the lists of ranks. */
  day1: text,
  day2: text,
  /** Whether it shows first. */
  selected: truth,
}) {}
