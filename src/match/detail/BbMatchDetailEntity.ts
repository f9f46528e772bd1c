import { integer, listOf, type Reader, record, text } from '../../core/record';
import { toInt } from '../../core/text';
import { LqMatchScoreEntity } from '../../matches/LqListEntity';

/** A line of a match's text live. */
export class LqTextLiveEntity extends record({
  data: text,
  id: integer,
  periodNum: integer,
  periodNumName: text,
  scores: text,
  /** 1 is the home side. */
  teamType: integer,
  time: text,
}) {}

/** The text live of a period. */
export class LqNamedListEntity extends record({ data: listOf(LqTextLiveEntity), name: text }) {}

/** By how much the home side has led. */
export class LqMatchTrendEntity extends record({
  count: integer,
  /** JSON: a list for each period, with a number for each minute. */
  data: text,
  matchId: integer,
  /** The minutes of a period. */
  per: integer,
}) {}

/** What both sides have of one statistic: as numbers, and as it is shown. */
export class LqMatchItemEntity extends record({
  away: text,
  home: text,
  name: text,
  awayVis: text,
  homeVis: text,
}) {}

/** The sums of a side's box score. */
export class LqTeamTotalsEntity extends record({
  assists: integer,
  blocks: integer,
  defensiveRebounds: integer,
  fieldGoalsScored: integer,
  fieldGoalsTotal: integer,
  freeThrowsScored: integer,
  freeThrowsTotal: integer,
  matchId: integer,
  offensiveRebounds: integer,
  personalFouls: integer,
  points: integer,
  rebounds: integer,
  steals: integer,
  teamType: integer,
  threePointsScored: integer,
  threePointsTotal: integer,
  turnovers: integer,
}) {}

/** The points of both sides in a period; null for those that are not known. */
export interface LqPeriodScore {
  name: string;
  homeScore: number | null;
  awayScore: number | null;
}

/** No match has as many periods. */
const most = 9;

/** What happens in a basketball match: its score board, text live, trend and statistics. */
export class BbMatchDetailEntity extends record({
  awayHalfScore: text,
  awayPosition: text,
  awayScore: text,
  awayTeamId: integer,
  awayTeamName: text,
  groupNum: text,
  homeHalfScore: text,
  homePosition: text,
  homeScore: text,
  homeTeamId: integer,
  homeTeamName: text,
  kind: integer,
  leagueName: text,
  matchId: integer,
  matchPursueScore: text,
  matchScore: text,
  matchTime: text,
  roundNum: text,
  statusId: integer,
  homeTeamLogo: text,
  awayTeamLogo: text,
  periodCount: integer,
  needPeriod: integer,
  appMatchScore: LqMatchScoreEntity,
  appMatchTeams: listOf(LqTeamTotalsEntity),
  appMatchTlives: listOf(LqNamedListEntity),
  appMatchTrends: listOf(LqMatchTrendEntity),
  appMatchItems: listOf(LqMatchItemEntity),
}) {
  /** How many there are room for. */
  get regularPeriods() {
    return Math.min(Math.max(0, this.periodCount ?? 0), most);
  }

  /** The periods that both sides have points for, without the total. */
  get scoreArray(): readonly LqPeriodScore[] {
    const { homeArray, awayArray } = this.appMatchScore ?? {};
    if (!homeArray || !awayArray) return [];
    return homeArray
      .slice(0, awayArray.length)
      .map(({ name, count }, i) => ({
        name: name ?? '-',
        homeScore: toInt(count),
        awayScore: toInt(awayArray[i]!.count),
      }))
      .filter(({ name }) => name !== '总分');
  }
}

/** One without a score board is refused. */
export const matchDetail: Reader<BbMatchDetailEntity> = json => {
  const detail = new BbMatchDetailEntity(json);
  if (!detail.appMatchScore) throw new TypeError('appMatchScore is missing');
  return detail;
};
