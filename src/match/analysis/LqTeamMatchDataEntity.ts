import { integer, listOf, named, record, text } from '../../core/record';

/** What the server tells of every match in a list. The tables of both sports read it. */
const listed = {
  matchTime: text,
  matchId: named('matchVtlId', integer),
  leagueName: text,
  leagueId: named('leagueVtlId', integer),
  homeId: named('homeVtlId', integer),
  guestId: named('awayVtlId', integer),
  homeName: text,
  guestName: named('awayName', text),
};

/** A past match of a basketball team. The outcomes are those of the team in whose list it stands. */
export class LqHistoryMatchEntity extends record({
  ...listed,
  homeScore: text,
  awayScore: text,
  homeHalfScore: text,
  awayHalfScore: text,
  /** The handicap, and what came of it: won (11), lost (12) or pushed (13). */
  ypLine: text,
  ypStatus: integer,
  ypStatusCn: text,
  /** The line for the points of both, of which there were more (1), less (2) or as many (3). */
  dxLine: text,
  dxStatus: integer,
  dxStatusCn: text,
  /** 1 for a win. */
  homeWin: integer,
}) {}

export class LqFutureMatchEntity extends record({
  ...listed,
  /** How many days away it is. */
  days: named('offsetDay', text),
}) {}

/** The match whose page this is. */
export class LqAnalysisMatchInfoEntity extends record({
  homeName: text,
  homeLogo: text,
  awayName: text,
  awayLogo: text,
  homeSourceTeamId: integer,
  awaySourceTeamId: integer,
  homeVtlTeamId: integer,
  awayVtlTeamId: integer,
  sourceMatchId: integer,
  vtlMatchId: integer,
  seasonId: integer,
  leagueName: text,
  leagueId: integer,
  leagueVtlId: integer,
  stageId: integer,
  matchTime: text,
  homeScores: text,
  awayScores: text,
  periodCount: integer,
}) {}

/** What the teams of a basketball match have played, and will play. */
export class LqTeamMatchDataEntity extends record({
  vsHistory: listOf(LqHistoryMatchEntity),
  homeHistory: listOf(LqHistoryMatchEntity),
  awayHistory: listOf(LqHistoryMatchEntity),
  homeFuture: listOf(LqFutureMatchEntity),
  awayFuture: listOf(LqFutureMatchEntity),
  currentMatchInfo: LqAnalysisMatchInfoEntity,
}) {
  get isEmpty() {
    const { vsHistory, homeHistory, awayHistory, homeFuture, awayFuture } = this;
    return ![vsHistory, homeHistory, awayHistory, homeFuture, awayFuture].some(list => list?.length);
  }
}
