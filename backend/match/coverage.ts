import type { Fixture } from './Match.ts';

/** What is told of most matches, and how often it is missing. */
const gaps = { lineup: 9, text: 7, statistics: 8, ratings: 5, trend: 6 };

/** Whether something is told of a match. Of small leagues, little is. It follows from the number, so all keep occurring. */
export const isCovered = ({ number, league }: Fixture, subject: keyof typeof gaps) =>
  number % gaps[subject] !== 1 && (league.level !== 'small' || number % 3 === 0);
