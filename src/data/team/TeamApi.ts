import type { How } from '../../core/Load';
import { rowsOf } from '../../core/readRows';
import { optional } from '../../core/record';
import { ask } from '../../server/ask';
import { TeamForSelectEntity } from './follow/TeamForSelectEntity';
import { LqTeamInfoEntity } from './LqTeamInfoEntity';
import { LqTeamScheduleEntity, LqTeamScheduleYearEntity } from './schedule/LqTeamScheduleEntity';
import { ZqTeamScheduleEntity, ZqTeamScheduleYearEntity } from './schedule/ZqTeamScheduleEntity';
import { LqTeamSeasonEntity } from './seasons/LqTeamSeasonEntity';
import { LqTeamPlayerEntity } from './squad/LqTeamPlayerEntity';
import { ZqTeamLineupGroupEntity } from './squad/ZqTeamLineupGroupEntity';
import { LqTeamStatisticsEntity } from './statistics/LqTeamStatisticsEntity';
import { ZqTeamInfoEntity } from './ZqTeamInfoEntity';

const football = '/data/app-team-channel-do';
const basketball = '/basketball/app-basketball-team-channel-do';

/** What figures are asked for: a part of a season. */
export interface SeasonPart {
  seasonId: number | null;
  leagueId: number | null;
  scopeId: number | null;
  stageId: number | null;
}

/** The server's calls about a team. */
export const TeamApi = {
  getZqTeamDetail: (id: number, how: How) => ask(`${football}/view`, ZqTeamInfoEntity, { id }, how),
  getZqTeamScheduleYear: (id: number, how: How) =>
    ask(`${football}/matchYear`, rowsOf(ZqTeamScheduleYearEntity), { id }, how),
  getZqTeamSchedule: (vtlTeamId: number, year: string, how: How) =>
    ask(`${football}/match`, optional(ZqTeamScheduleEntity), { vtlTeamId, year }, how),
  getZqTeamLineup: (id: number, how: How) => ask(`${football}/lineup`, rowsOf(ZqTeamLineupGroupEntity), { id }, how),

  getlqTeamDetail: (id: number, how: How) => ask(`${basketball}/view`, LqTeamInfoEntity, { id }, how),
  getLqTeamScheduleYear: (id: number, how: How) =>
    ask(`${basketball}/matchScheduleYear`, rowsOf(LqTeamScheduleYearEntity), { id }, how),
  /** The whole year: the server could also leave out what is of another kind or league. */
  getLqTeamSchedule: (vtlTeamId: number, matchYear: string, how: How) =>
    ask(
      `${basketball}/matchSchedule`,
      optional(LqTeamScheduleEntity),
      { vtlTeamId, matchYear, kind: null, leagueId: null },
      how,
    ),
  getLqTeamDataYear: (id: number, how: How) =>
    ask(`${basketball}/statisticsYear`, rowsOf(LqTeamSeasonEntity), { id }, how),
  getLqTeamStatistics: (vtlTeamId: number, part: SeasonPart, how: How) =>
    ask(
      `${basketball}/statistics`,
      optional(LqTeamStatisticsEntity),
      { vtlTeamId, ...part, seasonId: part.seasonId ?? 0 },
      how,
    ),
  getLqTeamLineupYear: (id: number, how: How) =>
    ask(`${basketball}/squadYear`, rowsOf(LqTeamSeasonEntity), { id }, how),
  getLqTeamLineup: (vtlTeamId: number, { stageId, ...part }: SeasonPart, how: How) =>
    ask(`${basketball}/squad`, rowsOf(LqTeamPlayerEntity), { vtlTeamId, ...part }, how),

  /** The football teams that may be followed, by league. */
  teamForSelect: (how: How) => ask('/data/app-do/teamForSelect', rowsOf(TeamForSelectEntity), undefined, how),
};
