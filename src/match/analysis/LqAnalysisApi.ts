import type { How } from '../../core/Load';
import { optional } from '../../core/record';
import { ask } from '../../server/ask';
import { LqTeamCompareEntity } from './LqTeamCompareEntity';
import { LqTeamMatchDataEntity } from './LqTeamMatchDataEntity';

const path = '/basketball/app-basketball-match-do';

export const LqAnalysisApi = {
  getLqTeamMatchData: (vtlMatchId: number, how: How) =>
    ask(`${path}/teamMatchData`, optional(LqTeamMatchDataEntity), { vtlMatchId }, how),

  getLqTeamCompare: (vtlMatchId: number, how: How) =>
    ask(`${path}/appTeamSimple`, optional(LqTeamCompareEntity), { vtlMatchId }, how),
};
