import { observer } from 'mobx-react-lite';
import { formatedString, isInToday } from '../../core/DateFormatUtils';

/** Stands for the day of the matches that have ended. */
const endedYear = 1999;

export const groupTitle = (date: Date) =>
  date.getFullYear() === endedYear ? '已结束' : `${isInToday(date) ? '今天 ' : ''}${formatedString(date, 'MM/dd E')}`;

/** The header of a day in a match list. */
export const MatchListGroupHeader = observer(({ date }: { date: Date }) => (
  <h2 className="flex h-28 items-center justify-center bg-ground px-16 text-12 text-ink">{groupTitle(date)}</h2>
));
