import type { How } from '../../core/Load';
import { ask } from '../../server/ask';
import { lineups } from './ZqLineupEntity';

export class ZqLineupApi {
  static getZqMatchLineup(matchId: number, how?: How) {
    return ask('/match/app-match-do/lineup', lineups, matchId, how);
  }
}
