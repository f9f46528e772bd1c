import { integer, named, record, text } from '../../../core/record';
import { basketballWords } from '../../parts/matchWords';
import { type ScheduledMatch, twoLines } from './ScheduledMatch';

const finished = 10;

/** A basketball match in the schedule of its league. */
export class LqScheduleMatchEntity
  extends record({
    awayLogo: text,
    awayName: text,
    awayScore: integer,
    awayTeamId: integer,
    homeLogo: text,
    homeName: text,
    homeScore: integer,
    homeTeamId: integer,
    kind: integer,
    kindName: text,
    leagueName: text,
    opens: named('id', integer),
    matchMonth: text,
    matchResult: integer,
    matchTime: text,
    matchYear: text,
    statusId: integer,
  })
  implements ScheduledMatch
{
  /** A short text is shown as it comes, such as "10-23 08:00". */
  get when() {
    const time = this.matchTime ?? '';
    return time.length < 12 ? time.replaceAll(' ', '\n') : twoLines(time);
  }

  get sides() {
    return [this.awayName ?? '', this.homeName ?? ''] as const;
  }

  get state() {
    return this.statusId === finished ? null : (basketballWords[this.statusId ?? 0] ?? 'vs');
  }

  get result() {
    return this.homeScore === null ? null : `${this.awayScore ?? 0}-${this.homeScore}`;
  }

  get note() {
    return null;
  }

  get homeLead() {
    return (this.homeScore ?? 0) - (this.awayScore ?? 0);
  }
}
