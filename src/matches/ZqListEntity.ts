import { integer, listOf, record, text } from '../core/record';
import { ListOddsEntity } from './ListOddsEntity';

/** A major event of a match. */
export class MajorEventEntity extends record({ isHome: integer, kind: integer, name: text, time: text }) {}

/** A row of a football match list. */
export class ZqListEntity extends record({
  id: integer,
  anchors: integer,
  color: text,
  dcMatchNo: text,
  guestCorner: integer,
  guestLogo: text,
  guestName: text,
  guestRanking: text,
  guestRed: integer,
  guestScore90: integer,
  guestScoreHalf: integer,
  guestScoreOt: integer,
  guestScorePk: integer,
  guestYellow: integer,
  homeCorner: integer,
  homeLogo: text,
  homeName: text,
  homeRanking: text,
  homeRed: integer,
  homeScore90: integer,
  homeScoreHalf: integer,
  homeScoreOt: integer,
  homeScorePk: integer,
  homeYellow: integer,
  intelligence: integer,
  jcMatchNo: text,
  leagueName: text,
  leagueColor: text,
  leagueId: integer,
  lineup: integer,
  matchDate: text,
  matchTime: text,
  rounds: text,
  sfcMatchNo: text,
  show: text,
  status: text,
  fjLiveId: integer,
  locationCn: text,
  neutrality: integer,
  planCnt: integer,
  video: integer,
  oddsList: listOf(ListOddsEntity),
  majorEventList: listOf(MajorEventEntity),
  liveLogos: text,
}) {
  get hasEnd() {
    return /^([7-9]|1[0-2])$/.test(this.status ?? '');
  }
}
