import type { How } from '../../core/Load';
import { ask } from '../../server/ask';
import { ZqAnalyseDataEntity } from './ZqAnalyseDataEntity';
import { ZqMatchStandingEntity } from './ZqMatchStandingEntity';

export class ZqAnalysisApi {
  static getZqMatchAnalyseData(matchId: number, how?: How) {
    return ask('/match/app-match-do/analyseData', ZqAnalyseDataEntity, matchId, how);
  }

  static getZqMatchStanding(matchId: number, how?: How) {
    return ask('/data/app-do/standing', ZqMatchStandingEntity, matchId, how);
  }
}
