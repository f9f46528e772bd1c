import { isValid } from 'date-fns';
import { readTime } from '../../core/DateFormatUtils';

interface Match {
  matchTime: string | null;
  hasEnd: boolean;
}

interface DaySection<T> {
  key: string;
  date: Date;
  rows: T[];
}

/** The day under which the lists show matches that have ended. */
const ended = new Date(1999, 0, 1);

/**
 * Groups matches by day in the server's order; a day that comes again opens another section. Where `endedLast` is set,
 * the ended matches that lead the list move to a section at its end. A match without a readable time stays with the
 * one before it.
 */
export function groupByDay<T extends Match>(matches: readonly T[], endedLast: boolean): DaySection<T>[] {
  const sections: DaySection<T>[] = [];
  const over: T[] = [];
  const early: T[] = [];
  let day = '';
  for (const match of matches) {
    if (endedLast && !sections.length && match.hasEnd) {
      over.push(match);
      continue;
    }
    const text = match.matchTime?.slice(0, 10) ?? '';
    const date = text === day ? null : readTime(text);
    if (date && isValid(date)) {
      day = text;
      sections.push({ key: `${text} ${sections.length}`, date, rows: early.splice(0) });
    }
    (sections.at(-1)?.rows ?? early).push(match);
  }
  if (early.length) sections.push({ key: 'unknown', date: new Date(), rows: early });
  if (over.length) sections.push({ key: 'ended', date: ended, rows: over });
  return sections;
}
