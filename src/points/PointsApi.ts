import type { How } from '../core/Load';
import { pageOf } from '../core/readRows';
import { ask, done } from '../server/ask';
import { PointsRecordEntity } from './history/PointsRecordEntity';
import { PointsGoodsEntity } from './market/PointsGoodsEntity';
import { PointsTaskInfoEntity } from './tasks/PointsTaskEntity';

const path = '/activity/app-point';

const pageSize = 15;

/** The server's calls about points. */
export const PointsApi = {
  /** The balance, the sign-ins and the tasks. */
  getTask: (how: How) => ask(`${path}/info`, PointsTaskInfoEntity, undefined, { ...how, anyCode: true }),

  /** Claims the points of a task. */
  receive: (type: number) => ask(`${path}/receive`, done, type),

  getPointsHistory: (page: number, how: How) =>
    ask(
      `${path}/detail/list`,
      pageOf(PointsRecordEntity, pageSize),
      { data: {}, page, pageSize },
      { ...how, anyCode: true },
    ),

  getMarket: (page: number, how: How) =>
    ask(
      `${path}/goods/list`,
      pageOf(PointsGoodsEntity, pageSize),
      { data: {}, page, pageSize },
      { ...how, anyCode: true },
    ),

  exchange: (id: number) => ask(`${path}/goods/exchange`, done, { id }),
};
