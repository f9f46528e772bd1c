import { integer, listOf, named, record, text } from '../../../core/record';
import { toInt } from '../../../core/text';
import { basketballWords } from '../../parts/matchWords';
import {
  placeOf,
  type ScheduleFilter,
  type TeamMatch,
  type TeamMonth,
  type TeamSchedule,
  type TeamYear,
} from './TeamSchedule';

export class LqTeamScheduleYearEntity extends record({ matchYear: text }) implements TeamYear {
  get year() {
    return this.matchYear ?? '';
  }

  get isEmpty() {
    return false;
  }
}

/** A part of the season or a league whose matches can be picked out. */
export class LqTeamScheduleLeagueEntity
  extends record({ id: integer, label: named('name', text) })
  implements ScheduleFilter {}

const finished = 10;

export class LqTeamScheduleMatchEntity
  extends record({
    awayLogo: text,
    awayPoints: integer,
    awayTeamName: text,
    homeLogo: text,
    homePoints: integer,
    homeTeamName: text,
    leagueId: integer,
    leagueName: text,
    matchId: text,
    matchMonth: text,
    /** For the team: 1 if it has won. */
    matchResult: integer,
    matchTime: text,
    matchYear: text,
    kind: integer,
    kindName: text,
    national: integer,
    statusId: integer,
  })
  implements TeamMatch
{
  get opens() {
    return toInt(this.matchId);
  }

  get when() {
    return this.matchTime ?? '-';
  }

  get league() {
    return placeOf(this.leagueName, this.kindName);
  }

  get sides() {
    return [this.awayTeamName ?? '-', this.homeTeamName ?? '-'] as const;
  }

  get score() {
    const { statusId, awayPoints, homePoints } = this;
    if (statusId === finished && awayPoints !== null && homePoints !== null) return `${awayPoints}-${homePoints}`;
    return basketballWords[statusId ?? 0] ?? 'vs';
  }

  get note() {
    return '';
  }

  get result() {
    return this.matchResult === null ? null : this.matchResult === 1 ? '胜' : '负';
  }
}

export class LqTeamScheduleMonthEntity
  extends record({ month: named('matchMonth', text), appTeamMatchInfo: listOf(LqTeamScheduleMatchEntity) })
  implements TeamMonth
{
  get matches() {
    return this.appTeamMatchInfo ?? [];
  }
}

export class LqTeamScheduleEntity
  extends record({
    appTeamMatch: listOf(LqTeamScheduleMonthEntity),
    categoryArr: listOf(LqTeamScheduleLeagueEntity),
  })
  implements TeamSchedule
{
  get filters() {
    return this.categoryArr ?? [];
  }

  get months() {
    return this.appTeamMatch ?? [];
  }
}
