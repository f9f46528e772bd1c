import { integer, listOf, record, text } from '../../core/record';

/** What every table of football tells of a team. */
export const standing = {
  drawCount: integer,
  getScore: integer,
  goalDifference: integer,
  groupCn: text,
  /** The points. */
  integral: integer,
  leagueId: integer,
  leagueName: text,
  loseCount: integer,
  loseScore: integer,
  rank: integer,
  season: text,
  source: integer,
  sourceTeamId: integer,
  teamId: integer,
  teamName: text,
  totalCount: integer,
  /** The table of a league: that of all matches (1), of those at home (3) or away (4). */
  type: integer,
  winCount: integer,
};

export class ZqMatchStandingRowEntity extends record({
  ...standing,
  sourceleagueId: integer,
  /** Lets the row stand out in one (1) or the other (2) colour. */
  tag: integer,
}) {}

/** Where the teams of a match stand: 1 for the home team, 2 for the guests. */
export class ZqMatchStandingEntity extends record({
  guestId: integer,
  homeId: integer,
  leagueId: integer,
  matchId: integer,
  standingCupList1: listOf(ZqMatchStandingRowEntity),
  standingCupList2: listOf(ZqMatchStandingRowEntity),
  standingList1: listOf(ZqMatchStandingRowEntity),
  standingList2: listOf(ZqMatchStandingRowEntity),
}) {}
