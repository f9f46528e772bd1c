/*
 * Answers the calls about points. The handlers only unpack parameters and shape rows; balances,
 * tasks and goods are worked out elsewhere, all from the same ledger of the calling user. Records
 * leave with a positive amount, and a sign of 1 for income or 2 for spending tells the direction.
 */
import type { Answers } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';
import { paged } from '../world/paging.ts';
import { exchange, goodsRows } from './goods.ts';
import { pointsOf } from './pointsOf.ts';
import { claim, signDays, taskRows } from './tasks.ts';

export const pointsAnswers: Answers = {
  '/activity/app-point/info': (_, call) => ({
    points: pointsOf(call).balance,
    signDays: signDays(call),
    list: taskRows(call),
  }),

  /** The type of the task stands alone. */
  '/activity/app-point/receive'(params, call) {
    // The body is the bare number, such as 3, so there is no name to look it up by.
    claim(params.digits(), call);
    return true;
  },

  '/activity/app-point/detail/list': (params, call) =>
    paged(params, pointsOf(call).records, ({ id, time, coins, memo }) => ({
      otherId: id,
      userId: call.me.id,
      createTime: writeTime(time).replace('T', ' '),
      message: memo,
      points: Math.abs(coins),
      sign: coins > 0 ? 1 : 2,
    })),

  '/activity/app-point/goods/list': (params, call) => paged(params, goodsRows(call), row => row),

  '/activity/app-point/goods/exchange'(params, call) {
    exchange(params.integer('id'), call);
    return true;
  },
};
