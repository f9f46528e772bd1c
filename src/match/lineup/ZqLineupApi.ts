import type { How } from '../../core/Load';
import { optional } from '../../core/record';
import { ask } from '../../server/ask';
import { lineups } from './ZqLineupEntity';

export const ZqLineupApi = {
  getZqMatchLineup: (matchId: number, how: How) => ask('/match/app-match-do/lineup', optional(lineups), matchId, how),
};
