import type { How } from '../../core/Load';
import { optional } from '../../core/record';
import { ask } from '../../server/ask';
import { ZqAnalyseDataEntity } from './ZqAnalyseDataEntity';
import { ZqMatchStandingEntity } from './ZqMatchStandingEntity';

export const ZqAnalysisApi = {
  getZqMatchAnalyseData: (matchId: number, how: How) =>
    ask('/match/app-match-do/analyseData', optional(ZqAnalyseDataEntity), matchId, how),

  getZqMatchStanding: (matchId: number, how: How) =>
    ask('/data/app-do/standing', optional(ZqMatchStandingEntity), matchId, how),
};
