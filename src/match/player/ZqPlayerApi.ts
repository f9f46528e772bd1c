import type { How } from '../../core/Load';
import { optional } from '../../core/record';
import { ask } from '../../server/ask';
import { ZqPlayerTechnicEntity } from './ZqPlayerTechnicEntity';

export const ZqPlayerApi = {
  getZqPlayerTec: (matchId: number, playerId: number, how: How) =>
    ask('/match/app-match-do/player/technic', optional(ZqPlayerTechnicEntity), { matchId, playerId }, how),
};
