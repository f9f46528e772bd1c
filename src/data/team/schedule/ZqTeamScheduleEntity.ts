/*
 * Reads a football team's years and matches from the server's JSON and gives them the shape that
 * the schedule page shares with other sports. The records keep the raw fields, and getters derive
 * the shown texts from them at each read. Missing fields turn into empty texts, dashes, null or
 * empty lists here, so the page needs no checks of its own.
 */
import { rewriteTime } from '../../../core/DateFormatUtils';
import { integer, listOf, named, record, text } from '../../../core/record';
import { footballWords } from '../../parts/matchWords';
import {
  placeOf,
  type ScheduleFilter,
  type TeamMatch,
  type TeamMonth,
  type TeamSchedule,
  type TeamYear,
} from './TeamSchedule';

export class ZqTeamScheduleYearEntity extends record({ count: integer, matchYear: integer }) implements TeamYear {
  /**
   * A text, because the controller compares it with the present year formatted as "yyyy".
   */
  get year() {
    return String(this.matchYear ?? '');
  }

  /**
   * A missing count is null and doesn't make the year empty; just a 0 does.
   */
  get isEmpty() {
    return this.count === 0;
  }
}

/** A league whose matches can be picked out. */
export class ZqTeamScheduleLeagueEntity
  extends record({ id: named('leagueId', integer), leagueName: text })
  implements ScheduleFilter
{
  get label() {
    return this.leagueName ?? '';
  }
}

/** From extra time on, the score is told. */
const told = [5, 6, 7];

/**
 * The place in this list is the value of isWin, so the order matters.
 */
const results = ['负', '胜', '平'] as const;

/** Scores are texts; those of extra time count all goals until its end. */
export class ZqTeamScheduleMatchEntity
  extends record({
    groupCn: text,
    guestId: integer,
    guestLogo: text,
    guestName: text,
    guestScore90: text,
    guestScoreOt: text,
    guestScorePk: text,
    homeId: integer,
    homeLogo: text,
    homeName: text,
    homeScore90: text,
    homeScoreOt: text,
    homeScorePk: text,
    /** For the team: 0 if it has lost, 1 if it has won, and 2 if nobody has. */
    isWin: integer,
    leagueId: integer,
    leagueName: text,
    matchMonth: text,
    matchTime: text,
    vtlLeagueId: integer,
    opens: named('vtlMatchId', integer),
    status: integer,
    statusName: text,
  })
  implements TeamMatch
{
  get when() {
    return rewriteTime(this.matchTime, 'MM-dd HH:mm') ?? '';
  }

  get league() {
    return placeOf(this.leagueName, this.groupCn);
  }

  get sides() {
    return [this.homeName ?? '-', this.guestName ?? '-'] as const;
  }

  /**
   * The goals after 90 minutes, even if play went on. Status 7 with "2" and "1" gives "2-1";
   * without scores it falls through to the word for the status, or to "vs". Status 4 ignores its
   * scores, and 8 gives "取消".
   */
  get score() {
    const status = this.status ?? 0;
    const score = told.includes(status) && scoreOf(this.homeScore90, this.guestScore90);
    return score || (footballWords[status] ?? 'vs');
  }

  /**
   * A shoot-out goes before extra time: with 2-2 after extra time and 4-3 on penalties it is "点球
   * 4-3". With neither it is an empty text.
   */
  get note() {
    const shootOut = scoreOf(this.homeScorePk, this.guestScorePk);
    const extra = scoreOf(this.homeScoreOt, this.guestScoreOt);
    return shootOut ? `点球 ${shootOut}` : extra && `加时 ${extra}`;
  }

  /**
   * A missing isWin becomes -1, where the list has nothing, so the result is null, as it is for an
   * unknown value such as 5.
   */
  get result() {
    return results[this.isWin ?? -1] ?? null;
  }
}

/**
 * Just null counts as missing, so "0" and "0" still give "0-0".
 */
const scoreOf = (home: string | null, guest: string | null) =>
  home === null || guest === null ? '' : `${home}-${guest}`;

export class ZqTeamScheduleMonthEntity
  extends record({ month: named('title', text), matchArray: listOf(ZqTeamScheduleMatchEntity) })
  implements TeamMonth
{
  get matches() {
    return this.matchArray ?? [];
  }
}

export class ZqTeamScheduleEntity
  extends record({ leagueArray: listOf(ZqTeamScheduleLeagueEntity), matchGroup: listOf(ZqTeamScheduleMonthEntity) })
  implements TeamSchedule
{
  get filters() {
    return this.leagueArray ?? [];
  }

  get months() {
    return this.matchGroup ?? [];
  }
}
