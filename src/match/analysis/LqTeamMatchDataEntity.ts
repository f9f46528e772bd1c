import { integer, listOf, record, text } from '../../core/record';

/** What the server tells of every match in a list. */
const listed = {
  matchTime: text,
  matchVtlId: integer,
  leagueName: text,
  leagueVtlId: integer,
  homeVtlId: integer,
  awayVtlId: integer,
  homeName: text,
  awayName: text,
};

type Row = { [Name in keyof typeof listed]: ReturnType<(typeof listed)[Name]> | null };

// biome-ignore lint/suspicious/noExplicitAny: TypeScript wants it so of a class that extends any
type Listed = new (...json: any[]) => Row;

/** Lets the tables of both sports read a match. */
const readable = <T extends Listed>(Type: T) =>
  class extends Type {
    get matchId() {
      return this.matchVtlId;
    }

    get leagueId() {
      return this.leagueVtlId;
    }

    get homeId() {
      return this.homeVtlId;
    }

    get guestId() {
      return this.awayVtlId;
    }

    get guestName() {
      return this.awayName;
    }
  };

/** A past match of a basketball team. The outcomes are those of the team in whose list it stands. */
export class LqHistoryMatchEntity extends readable(
  record({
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
  }),
) {}

export class LqFutureMatchEntity extends readable(
  record({
    ...listed,
    /** How many days away it is. */
    offsetDay: text,
  }),
) {
  get days() {
    return this.offsetDay;
  }
}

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
