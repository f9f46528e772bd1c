import { optional } from '../../core/args';
import type { How } from '../../core/Load';
import { ask } from '../../server/ask';
import { ZqPlayerTechnicEntity } from './ZqPlayerTechnicEntity';

export const ZqPlayerApi = {
  getZqPlayerTec: (matchId: number, playerId: number, how: How) =>
    ask('/match/app-match-do/player/technic', optional(ZqPlayerTechnicEntity), { matchId, playerId }, how),
};
