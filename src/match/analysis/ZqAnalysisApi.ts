import type { How } from '../../core/Load';
import { ask } from '../../server/ask';
import { ZqAnalyseDataEntity } from './ZqAnalyseDataEntity';
import { ZqMatchStandingEntity } from './ZqMatchStandingEntity';

export const ZqAnalysisApi = {
  getZqMatchAnalyseData: (matchId: number, how: How) =>
    ask('/match/app-match-do/analyseData', ZqAnalyseDataEntity, matchId, how),

  getZqMatchStanding: (matchId: number, how: How) => ask('/data/app-do/standing', ZqMatchStandingEntity, matchId, how),
};
