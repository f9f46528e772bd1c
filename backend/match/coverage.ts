import type { Fixture } from './Match.ts';

/** Every how many matches something is missing. None shares a divisor with what the fates of matches follow from. */
const gaps = { ratings: 5, text: 7, lineup: 11, statistics: 13, trend: 17, venue: 19, coach: 23 };

/** Whether something is told of a match. Of small leagues, little is. It follows from the number, so all keep occurring. */
export const isCovered = ({ number, league }: Fixture, subject: keyof typeof gaps) =>
  number % gaps[subject] !== 1 && (league.level !== 'small' || number % 5 < 2);
