import type { How } from '../../core/Load';
import { ask } from '../../server/ask';
import { LqTeamCompareEntity } from './LqTeamCompareEntity';
import { LqTeamMatchDataEntity } from './LqTeamMatchDataEntity';

const path = '/basketball/app-basketball-match-do';

export class LqAnalysisApi {
  static getLqTeamMatchData(vtlMatchId: number, how?: How) {
    return ask(`${path}/teamMatchData`, LqTeamMatchDataEntity, { vtlMatchId }, how);
  }

  static getLqTeamCompare(vtlMatchId: number, how?: How) {
    return ask(`${path}/appTeamSimple`, LqTeamCompareEntity, { vtlMatchId }, how);
  }
}
