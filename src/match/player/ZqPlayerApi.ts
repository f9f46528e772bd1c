import type { How } from '../../core/Load';
import { ask } from '../../server/ask';
import { ZqPlayerTechnicEntity } from './ZqPlayerTechnicEntity';

export class ZqPlayerApi {
  static getZqPlayerTec(matchId: number, playerId: number, how?: How) {
    return ask('/match/app-match-do/player/technic', ZqPlayerTechnicEntity, { matchId, playerId }, how);
  }
}
