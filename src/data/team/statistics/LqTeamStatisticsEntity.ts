import { real, record, text } from '../../../core/record';

/** How a team stands. */
export class LqTeamRankEntity extends record({
  teamRank: text,
  victoryOrDefeatTotal: text,
  victoryOrDefeatHome: text,
  victoryOrDefeatAway: text,
}) {}

/** What a team reaches in a match on average, and its rank in each. */
export class LqTeamDataEntity extends record({
  teamVtlId: text,
  points: real,
  pointsRank: text,
  threePointsAccuracy: text,
  threePointsAccuracyRank: text,
  fieldGoalsAccuracy: text,
  fieldGoalsAccuracyRank: text,
  rebounds: real,
  reboundsRank: text,
  assists: real,
  assistsRank: text,
  turnovers: real,
  turnoversRank: text,
  steals: real,
  stealsRank: text,
  blocks: real,
  blocksRank: text,
}) {}

export class LqTeamStatisticsEntity extends record({ teamRank: LqTeamRankEntity, teamData: LqTeamDataEntity }) {}
