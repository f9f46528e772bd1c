import { integer, listOf, named, record, text } from '../../../core/record';
import { standing } from '../../../match/analysis/ZqMatchStandingEntity';
import { ZqScheduleMatchEntity } from '../schedule/ZqScheduleMatchEntity';

/** Places of a table that lead somewhere, in a colour of their own. */
export class ZqQualifying extends record({
  begin: named('beginRank', integer),
  color: text,
  end: named('endRank', integer),
  id: integer,
  leagueId: integer,
  name: named('leagueName', text),
  season: text,
  tagColor: text,
  source: integer,
}) {}

export class ZqLeagueStandingEntity extends record({
  ...standing,
  /** Why the team has lost points. */
  deductionExplainCn: text,
  sourceLeagueId: integer,
  teamLogo: text,
}) {}

class ZqPoints extends record({
  groupName: text,
  index: integer,
  isGroup: integer,
  qualifying: listOf(ZqQualifying),
  teamStanding: listOf(ZqLeagueStandingEntity),
}) {}

/** Two teams who meet in one match or two, of whom one goes on. */
export class ZqKnockoutTieEntity extends record({
  /** Takes the place of both teams' names. */
  name: text,
  /** The legs, in which the teams take turns at home. */
  scheduleList: listOf(ZqScheduleMatchEntity),
  sort: integer,
  /** 0 or nothing while it is open. */
  winTeamId: integer,
}) {}

/** A group of a stage: its table, or ties in its place. */
export class ZqStageGroupEntity extends record({
  name: text,
  scheduleList: listOf(ZqKnockoutTieEntity),
  standingList: ZqPoints,
}) {}

/** The last rounds of a cup. Of each round, the first half leads to the final from above, the second from below. */
export class ZqRoad extends record({
  roadVs: listOf(ZqKnockoutTieEntity),
  roadVs16: listOf(ZqKnockoutTieEntity),
  roadVs4: listOf(ZqKnockoutTieEntity),
  roadVs8: listOf(ZqKnockoutTieEntity),
}) {}

export class ZqLeagueStageEntity extends record({
  list: listOf(ZqStageGroupEntity),
  maxMatchTime: integer,
  name: text,
  road: ZqRoad,
}) {}

/** How a football league or cup stands, stage by stage. */
export class ZqLeaguePointsEntity extends record({
  introduction: named('introduce', text),
  list: listOf(ZqLeagueStageEntity),
}) {}
