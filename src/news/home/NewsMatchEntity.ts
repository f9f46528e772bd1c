import { formatedString, isInThisYear, isInToday, isInTommorow, readTimeOrNull } from '../../core/DateFormatUtils';
import { integer, record, text } from '../../core/record';

/** A football match above the news. */
export class NewsMatchEntity extends record({
  color: text,
  guestId: integer,
  guestLogo: text,
  guestName: text,
  guestRanking: text,
  guestScore: text,
  homeId: integer,
  homeLogo: text,
  homeName: text,
  homeRanking: text,
  homeScore: text,
  id: integer,
  leagueId: integer,
  leagueName: text,
  matchNo: text,
  /** The minute with an apostrophe while it is played, else a time or a word. */
  matchTime: text,
  status: text,
  matchDate: text,
}) {
  get isPlaying() {
    return this.matchTime?.includes("'") ?? false;
  }

  get getMatchDate() {
    return readTimeOrNull(this.matchDate);
  }

  get hasBegun() {
    return this.isPlaying || (this.getMatchDate?.getTime() ?? Number.POSITIVE_INFINITY) <= Date.now();
  }

  /** When it begins, in the fewest words. Midnight belongs to no day: 今天 00:00 could be either end of it. */
  get getMatchDateDesc() {
    const date = this.getMatchDate;
    if (!date) return null;
    const isMidnight = formatedString(date, 'HHmmss') === '000000';
    if (!isMidnight && isInToday(date)) return formatedString(date, '今天 HH:mm');
    if (!isMidnight && isInTommorow(date)) return formatedString(date, '明天 HH:mm');
    return formatedString(date, isInThisYear(date) ? 'MM-dd HH:mm' : 'yyyy-MM-dd HH:mm');
  }
}
