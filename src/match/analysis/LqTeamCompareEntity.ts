import { integer, record, text } from '../../core/record';

/** Where a basketball team stands. */
export class LqTeamStandingEntity extends record({
  currentStanding: text,
  teamName: text,
  teamLogo: text,
  record: text,
  wonRate: text,
  gameBack: text,
  recentRecord: text,
  avgScore: text,
  tenRecord: text,
  homeRecord: text,
  awayRecord: text,
  pointsLostAvg: text,
}) {}

export class LqTeamSimpleEntity extends record({ homeInfo: LqTeamStandingEntity, awayInfo: LqTeamStandingEntity }) {}

/** What a team reaches in a match on average. */
export class LqTeamAvgEntity extends record({
  leagueVtlId: integer,
  teamVtlId: integer,
  points: text,
  rebounds: text,
  assists: text,
  blocks: text,
  turnovers: text,
  threePointsTotal: text,
  twoPointsTotal: text,
  freeThrowsTotal: text,
  fieldGoalsScored: text,
  steals: text,
}) {}

export class LqMatchAvgDataEntity extends record({ home: LqTeamAvgEntity, away: LqTeamAvgEntity }) {}

/** The teams of a basketball match compared. */
export class LqTeamCompareEntity extends record({
  appTeamSimple: LqTeamSimpleEntity,
  appBbMatchAvgData: LqMatchAvgDataEntity,
}) {
  /** Names alone compare nothing. */
  get hasStandings() {
    const { homeInfo, awayInfo } = this.appTeamSimple ?? {};
    return [homeInfo, awayInfo].some(team => {
      const { currentStanding, teamName, teamLogo, ...figures } = team?.toJson() ?? {};
      return Object.values(figures).some(figure => figure !== null);
    });
  }

  get hasAverages() {
    return !!this.appBbMatchAvgData?.home || !!this.appBbMatchAvgData?.away;
  }
}
