import type { How } from '../core/Load';
import { rowsOf } from '../core/readRows';
import { ask, done } from '../server/ask';
import { KingHomeEntity } from './home/KingHomeEntity';
import { KingNoticeEntity } from './home/KingNoticeEntity';
import { KingCountsEntity, KingMatchEntity } from './KingMatchEntity';

const path = '/activity/app-ag-match';

/** The server's calls about the guessing contest. */
export const ContestApi = {
  /** The matches of a day such as "2026-03-05"; with the empty text, of the present one. */
  getKingList: (day: string, how?: How) =>
    ask(`${path}/match/list`, KingHomeEntity, { id: day }, { ...how, anyCode: true }),

  /** How many guesses the user has left. */
  getCounts: (how?: How) => ask(`${path}/guess/count`, KingCountsEntity, undefined, { ...how, anyCode: true }),

  getScrollInfo: (how?: How) =>
    ask(`${path}/scrollbar`, rowsOf(KingNoticeEntity), undefined, { ...how, anyCode: true }),

  getKingDetail: (id: number, how?: How) =>
    ask(`${path}/match/info`, KingMatchEntity, { id }, { ...how, anyCode: true }),

  /** Sends what the user guesses, as `PlayTypeUtils` writes it. */
  sendPrediction: (item: string, matchId: number) => ask(`${path}/guess/match`, done, { item, matchId }),
};
