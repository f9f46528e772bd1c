import type { How } from '../../core/Load';
import { rowsOf } from '../../core/readRows';
import { optional } from '../../core/record';
import { ask } from '../../server/ask';
import { LqKeyDataEntity } from './LqKeyDataEntity';
import { LqPlayerTechnicEntity } from './LqPlayerTechnicEntity';
import { LqSuspendEntity } from './LqSuspendEntity';

const path = '/basketball/app-basketball-match-do';

/** How the server numbers the sides. */
const teamTypes = { home: 1, guest: 2 };

/** What the players of a basketball match do. */
export const LqStatisticsApi = {
  getLqLineupKeyData: (matchId: number, how: How) =>
    ask(`${path}/keyData`, optional(LqKeyDataEntity), { matchId }, how),

  getLqLineupData(matchId: number, side: keyof typeof teamTypes, how: How) {
    const params = { matchId, teamType: teamTypes[side] };
    return ask(`${path}/player/technic`, rowsOf(LqPlayerTechnicEntity), params, how);
  },

  getLqLineupSuspendData: (matchId: number, how: How) =>
    ask(`${path}/player/injury`, optional(LqSuspendEntity), { matchId }, how),
};
