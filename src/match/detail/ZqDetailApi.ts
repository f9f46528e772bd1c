import type { How } from '../../core/Load';
import { rowsOf } from '../../core/readRows';
import { optional } from '../../core/record';
import { ask } from '../../server/ask';
import { ZqTechnicEntity } from '../live/ZqTechnicEntity';
import { ZqTextLiveEntity } from '../live/ZqTextLiveEntity';
import { ZqMatchEventEntity } from '../ZqMatchEventEntity';
import { MatchInfoEntity } from './MatchInfoEntity';

/** What the page of a football match asks for. Its data count whatever the code of a reply. */
export const ZqDetailApi = {
  getZqMatchInfo: (matchId: number, how: How) =>
    ask('/match/app-match-do/info', MatchInfoEntity, matchId, { ...how, anyCode: true }),

  /** The lines from one on, which comes again, by its `liveId`; all for 0. */
  getZqMatchTextLive(matchId: number, from: number, how: How) {
    const params = { vtlId: matchId, strategy: from };
    return ask('/match/app-match-do/textLive', rowsOf(ZqTextLiveEntity), params, { ...how, anyCode: true });
  },

  getZqMatchEvent: (matchId: number, how: How) =>
    ask('/match/app-match-do/event', rowsOf(ZqMatchEventEntity), matchId, { ...how, anyCode: true }),

  getZqMatchTech: (matchId: number, how: How) =>
    ask('/match/app-match-do/technic', optional(ZqTechnicEntity), matchId, { ...how, anyCode: true }),
};
