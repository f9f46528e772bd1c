import type { Answer } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';
import { pageOf } from '../world/paging.ts';
import { type Order, ordersOf } from './Orders.ts';
import type { Scene } from './Shop.ts';

/** What the orders of all kinds tell alike. */
const orderRow = ({ id, time, item, gold, saved, couponId, refunded }: Order) => ({
  id,
  createTime: writeTime(time).replace('T', ' '),
  gold,
  price: item.price,
  activityId: item.activityId ?? null,
  couponIds: couponId ? String(couponId) : null,
  couponInfo1: couponId ? '已使用优惠券 ' : null,
  couponInfo2: couponId ? `-${saved}球币` : null,
  status: refunded ? 2 : 1,
});

/** Answers with a page of the caller's orders of one kind. */
export const orderList =
  (scene: Scene, write: (order: Order, ...call: Parameters<Answer>) => object): Answer =>
  (params, call) =>
    pageOf(params, ordersOf(call.me).of(scene)).map(order => ({ ...orderRow(order), ...write(order, params, call) }));

/** What is open for some days, or a single piece, which counts as none. */
export const featureRow = ({ item: { tagKey, logo, title, days } }: Order) => ({
  tagKey: tagKey ?? null,
  tagLogo: logo ?? null,
  title: title ?? null,
  days: `${days ?? 0}天`,
});

export const featureOrders = (scene: Scene) => orderList(scene, featureRow);
