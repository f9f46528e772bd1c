import { integer, listOf, record, text } from '../core/record';
import { ListOddsEntity } from './ListOddsEntity';

/** The points of a side in a period. */
export class LqScoreItemEntity extends record({ count: text, name: text }) {}

/** The score board of a basketball match. */
export class LqMatchScoreEntity extends record({
  awayFoul: text,
  awayFour: text,
  awayOne: text,
  awayOt: text,
  awayScore: text,
  awayThree: text,
  awayTimeOut: text,
  awayTwo: text,
  homeFoul: text,
  homeFour: text,
  homeOne: text,
  homeOt: text,
  homeScore: text,
  homeThree: text,
  homeTimeOut: text,
  homeTwo: text,
  /** Only its page is told these, by period. */
  homeArray: listOf(LqScoreItemEntity),
  awayArray: listOf(LqScoreItemEntity),
}) {}

/** A row of a basketball match list. */
export class LqListEntity extends record({
  appMatchScore: LqMatchScoreEntity,
  id: integer,
  leagueId: integer,
  leagueName: text,
  leagueColor: text,
  jcNo: text,
  matchHour: text,
  matchWeek: text,
  matchTime: text,
  show: text,
  color: text,
  /** 1 is to come, 2 to 9 are played, 10 to 15 are over in one way or another. */
  statusId: integer,
  matchPursueScore: text,
  matchScore: text,
  homeScore: text,
  awayScore: text,
  homeTeamId: integer,
  homeName: text,
  homeLogo: text,
  homePosition: text,
  awayTeamId: integer,
  awayName: text,
  awayLogo: text,
  awayPosition: text,
  intelligence: integer,
  lineup: integer,
  /** How many periods the score board has so far, and how many of them are regular ones. */
  needPeriod: integer,
  periodCount: integer,
  homeInfoRecentRecord: text,
  awayInfoRecentRecord: text,
  planCnt: integer,
  video: integer,
  oddsList: listOf(ListOddsEntity),
  liveLogos: text,
}) {
  get hasEnd() {
    const status = this.statusId ?? 0;
    return status >= 10 && status <= 15;
  }
}
