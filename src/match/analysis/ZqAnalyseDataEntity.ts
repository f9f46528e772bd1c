import { integer, listOf, record, text } from '../../core/record';

const fixture = {
  id: integer,
  matchId: integer,
  leagueId: integer,
  leagueName: text,
  matchTime: text,
  matchAddr: text,
  homeId: integer,
  homeName: text,
  guestId: integer,
  guestName: text,
};

/** A past match of a football team. The outcomes are those of the team in whose list it stands. */
export class ZqHistoryMatchEntity extends record({
  ...fixture,
  homeScore: integer,
  homeHalfScore: integer,
  homeRed: integer,
  homeCorner: integer,
  guestScore: integer,
  guestHalfScore: integer,
  guestRed: integer,
  guestCorner: integer,
  /** Won (3), drawn (1) or lost (0). */
  win: integer,
  /** Opening (1) and final (2) odds: the handicap, then the prices of home win, draw and away win, then the goals. */
  ah1: text,
  ah1Home: text,
  ah1Guest: text,
  ah2: text,
  ah2Home: text,
  ah2Guest: text,
  ah1Win: integer,
  ah2Win: integer,
  odds1W: text,
  odds1D: text,
  odds1L: text,
  odds2W: text,
  odds2D: text,
  odds2L: text,
  odds1Win: integer,
  odds2Win: integer,
  sb1: text,
  sb1Home: text,
  sb1Guest: text,
  sb2: text,
  sb2Home: text,
  sb2Guest: text,
  sb1Win: integer,
  sb2Win: integer,
}) {}

export class ZqFutureMatchEntity extends record({
  ...fixture,
  /** How many days after the current match it is. */
  days: text,
}) {}

/** What the teams of a football match have played, and will play. */
export class ZqAnalyseDataEntity extends record({
  source: integer,
  matchId: integer,
  homeId: integer,
  guestId: integer,
  leagueId: integer,
  vsList: listOf(ZqHistoryMatchEntity),
  homeVsList: listOf(ZqHistoryMatchEntity),
  guestVsList: listOf(ZqHistoryMatchEntity),
  homeMatchList: listOf(ZqFutureMatchEntity),
  guestMatchList: listOf(ZqFutureMatchEntity),
}) {
  get isEmpty() {
    const { vsList, homeVsList, guestVsList, homeMatchList, guestMatchList } = this;
    return ![vsList, homeVsList, guestVsList, homeMatchList, guestMatchList].some(list => list?.length);
  }
}
