import { integer, listOf, real, record, text } from '../../../core/record';
import { LqScheduleMatchEntity } from '../schedule/LqScheduleMatchEntity';

/** Places of a table that lead somewhere, in a colour of their own. */
class Qualifying extends record({ begin: integer, color: text, end: integer, name: text, tagColor: text }) {}

export class LqLeagueStandingEntity extends record({
  conferenceId: integer,
  /** How many matches the team lies behind the first. */
  gameBack: text,
  lost: integer,
  name: text,
  position: integer,
  /** The latest matches won in a row, or lost after a "-". */
  streaks: text,
  teamId: integer,
  teamLogo: text,
  teamName: text,
  won: integer,
  /** From 0 to 1. */
  wonRate: real,
}) {}

/** The table of a group. */
export class Points extends record({
  name: text,
  lineList: listOf(Qualifying),
  rankList: listOf(LqLeagueStandingEntity),
}) {}

export class LqSeriesGameEntity extends record({
  id: integer,
  matchTime: text,
  statusId: integer,
  homeTeamId: integer,
  awayTeamId: integer,
  homeScore: integer,
  awayScore: integer,
}) {}

/** Two teams who play until one has won often enough. */
export class LqPlayoffSeriesEntity extends record({
  /** Its place in the round of 16, from 1 to 8. */
  sort: integer,
  name: text,
  /** 0 or nothing while it is open. */
  winTeamId: integer,
  homeTeamId: integer,
  awayTeamId: integer,
  homeName: text,
  awayName: text,
  homeLogo: text,
  awayLogo: text,
  /** The matches won. */
  homeScore: integer,
  awayScore: integer,
  list: listOf(LqSeriesGameEntity),
}) {
  /** Whether the home side has gone on; null while that is open. */
  get homeWon() {
    return this.winTeamId && this.homeTeamId !== null ? this.winTeamId === this.homeTeamId : null;
  }
}

/** The playoffs. Of each round, the first half leads to the final from above, the second from below. */
export class Road extends record({
  name: text,
  roadVs: listOf(LqPlayoffSeriesEntity),
  roadVs16: listOf(LqPlayoffSeriesEntity),
  roadVs4: listOf(LqPlayoffSeriesEntity),
  roadVs8: listOf(LqPlayoffSeriesEntity),
}) {}

export class LqLeagueStageEntity extends record({
  name: text,
  road: Road,
  /** The tables of the regular season, and those of its divisions. */
  rankGroupList: listOf(Points),
  rankGroupList2: listOf(Points),
  /** For a stage that is a list of matches. */
  scheduleList: listOf(LqScheduleMatchEntity),
}) {}

/** How a basketball league stands, stage by stage. */
export class LqLeaguePointsEntity extends record({ introduce: text, list: listOf(LqLeagueStageEntity) }) {
  /** Its text comes in lines that belong together. What lies in a tag keeps them apart. */
  get introduction() {
    return this.introduce?.replace(/(<[^>]*>)|[\f\r\n\t\v]+/g, '$1') ?? null;
  }
}
