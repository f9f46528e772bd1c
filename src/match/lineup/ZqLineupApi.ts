import { optional } from '../../core/args';
import type { How } from '../../core/Load';
import { ask } from '../../server/ask';
import { lineups } from './ZqLineupEntity';

export const ZqLineupApi = {
  getZqMatchLineup: (matchId: number, how: How) => ask('/match/app-match-do/lineup', optional(lineups), matchId, how),
};
