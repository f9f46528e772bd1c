import type { How } from '../core/Load';
import { pageOf, rowsOf } from '../core/readRows';
import { optional } from '../core/record';
import { ask, done } from '../server/ask';
import { KingHistoryEntity } from './history/KingHistoryEntity';
import { KingHomeEntity } from './home/KingHomeEntity';
import { KingNoticeEntity } from './home/KingNoticeEntity';
import { KingCountsEntity, KingMatchEntity } from './KingMatchEntity';
import { KingRankEntity } from './ranks/KingRankEntity';

const path = '/activity/app-ag-match';

const pageSize = 15;

/** The server's calls about the guessing contest. */
export const ContestApi = {
  /** The matches of a day such as "2026-03-05"; with the empty text, of the present one. */
  getKingList: async (day: string, how: How) =>
    (await ask(`${path}/match/list`, optional(KingHomeEntity), { id: day }, { ...how, anyCode: true })) ??
    new KingHomeEntity(),

  /** How many guesses the user has left. */
  getCounts: (how: How) => ask(`${path}/guess/count`, KingCountsEntity, undefined, { ...how, anyCode: true }),

  getScrollInfo: (how: How) => ask(`${path}/scrollbar`, rowsOf(KingNoticeEntity), undefined, { ...how, anyCode: true }),

  getKingDetail: (id: number, how: How) =>
    ask(`${path}/match/info`, KingMatchEntity, { id }, { ...how, anyCode: true }),

  /** What the user has guessed, by pages of days. */
  getKingHistory: (page: number, how: How) =>
    ask(
      `${path}/guess/list`,
      pageOf(KingHistoryEntity, pageSize),
      { data: {}, page, pageSize },
      { ...how, anyCode: true },
    ),

  /**
   * A rank of the contest: 1 for weeks, 2 for months, 3 for days. The time is that of one of its periods, or the empty text
   * for the present one.
   */
  getKingRank(time: string, type: number, how: How) {
    const params = { data: { time, type }, page: 1, pageSize: 99 };
    return ask(`${path}/rank/list`, optional(KingRankEntity), params, { ...how, anyCode: true });
  },

  /** Sends what the user guesses, as `PlayTypeUtils` writes it. */
  sendPrediction: (item: string, matchId: number) => ask(`${path}/guess/match`, done, { item, matchId }),
};
