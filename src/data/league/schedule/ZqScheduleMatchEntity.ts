/*
 * Turns the nullable fields of a football match into the texts and the lead that a schedule row
 * shows, worked out whenever they are read. Regular time alone makes the result, while extra time
 * and penalties go into the note. The lead adds up all three, so a level result can still have a
 * winner.
 */
import { integer, named, record, text } from '../../../core/record';
import { footballWords } from '../../parts/matchWords';
import { type ScheduledMatch, twoLines } from './ScheduledMatch';

const finished = 7;

/** A football match in the schedule of its league, or a leg of a knock-out tie. */
export class ZqScheduleMatchEntity
  extends record({
    currRound: text,
    grouping2: text,
    guestId: integer,
    guestLogo: text,
    guestName: text,
    guestScore90: integer,
    guestScoreHalf: integer,
    /** The goals of extra time alone. */
    guestScoreOt: integer,
    guestScorePk: integer,
    homeId: integer,
    homeLogo: text,
    homeName: text,
    homeScore90: integer,
    homeScoreHalf: integer,
    homeScoreOt: integer,
    homeScorePk: integer,
    leagueColor: text,
    leagueId: integer,
    leagueName: text,
    opens: named('matchId', integer),
    matchTime: text,
    round: text,
    season: text,
    sourceGuestId: integer,
    sourceHomeId: integer,
    sourceStatus: integer,
    status: integer,
    subLeagueId: integer,
    subNameChs: text,
    sumRound: text,
  })
  implements ScheduledMatch
{
  get isFinished() {
    return this.status === finished;
  }

  get when() {
    return twoLines(this.matchTime);
  }

  get sides() {
    return [this.homeName ?? '', this.guestName ?? ''] as const;
  }

  /**
   * A missing status is looked up as 0, and a status without a word gives "vs". Null is kept for
   * finished matches, because the cell takes it as the sign to draw the score.
   */
  get state() {
    return this.isFinished ? null : (footballWords[this.status ?? 0] ?? 'vs');
  }

  get result() {
    return this.homeScore90 === null ? null : `${this.homeScore90}-${this.guestScore90 ?? 0}`;
  }

  /**
   * The home side's fields alone decide whether there was extra time or a shoot-out. With both,
   * there are no figures, just the two marks.
   */
  get note() {
    const [extra, shootOut] = [this.homeScoreOt !== null, this.homeScorePk !== null];
    if (extra && shootOut) return '加｜点';
    if (extra) return `加时 ${this.homeScoreOt}-${this.guestScoreOt ?? 0}`;
    return shootOut ? `点球 ${this.homeScorePk}-${this.guestScorePk ?? 0}` : null;
  }

  /**
   * After 1-1, 2-2 in extra time and 4-3 on penalties this is 7 - 6 = 1. Without both regular
   * scores it is 0, which counts as level.
   */
  get homeLead() {
    if (this.homeScore90 === null || this.guestScore90 === null) return 0;
    const home = this.homeScore90 + (this.homeScoreOt ?? 0) + (this.homeScorePk ?? 0);
    return home - this.guestScore90 - (this.guestScoreOt ?? 0) - (this.guestScorePk ?? 0);
  }
}
