import type { Account } from '../account/Accounts.ts';
import { second, writeTime } from '../world/calendar.ts';
import { kept } from '../world/kept.ts';
import type { Scene } from './Shop.ts';

/** Lowers the price of one purchase. */
export interface Coupon {
  id: number;
  name: string;
  /** By how many coins. */
  gold: number;
  /** The least price that it serves for. */
  from: number;
  /** What it serves for; for everything without them. */
  scenes?: readonly Scene[];
  start: number;
  end: number;
  remark: string;
  /** Where the app leads to use it. */
  useUrl: string | null;
  /** The order that has used it up. */
  orderId?: string;
}

export const couponsOf = kept((_: Account): Coupon[] => []);

const states = { usable: 0, notBegun: -1, used: 1, expired: 2 };

export const couponState = ({ orderId, start, end }: Coupon, now: number): keyof typeof states =>
  orderId ? 'used' : now >= end ? 'expired' : now < start ? 'notBegun' : 'usable';

/** Why it can't be used for a price; nothing when it can. */
export function whyUseless(coupon: Coupon, scene: number, price: number, now: number) {
  if (couponState(coupon, now) !== 'usable') return '优惠券已失效';
  if (coupon.scenes && !coupon.scenes.includes(scene as Scene)) return '不适用于该商品';
  if (price < coupon.from) return `订单满${coupon.from}球币可用`;
  return undefined;
}

const face = (coupon: Coupon, userId: string) => ({
  id: coupon.id,
  userId,
  name: coupon.name,
  typeUpper: String(coupon.gold),
  typeLower: '球币',
  condition: coupon.from ? `满${coupon.from}球币可用` : '无门槛',
  remark: coupon.remark,
  createTime: writeTime(coupon.start),
  startTime: writeTime(coupon.start),
  // The last second in which it serves: at midnight, the next day would be named.
  endTime: writeTime(coupon.end - second),
});

/** As the wallet shows it. */
export const walletRow = (coupon: Coupon, userId: string, now: number) => ({
  ...face(coupon, userId),
  maxLimit: null,
  status: states[couponState(coupon, now)],
  useUrl: coupon.useUrl,
});

/** What the best coupon saves on a price; 0 when none serves. */
export const bestSaving = (coupons: readonly Coupon[], scene: number, price: number, now: number) =>
  Math.max(
    0,
    ...coupons.filter(coupon => !whyUseless(coupon, scene, price, now)).map(({ gold }) => Math.min(gold, price)),
  );

/** As the choice for a purchase shows it: what serves comes first, and the smallest of those that save most is proposed. */
export function choiceRows(coupons: readonly Coupon[], userId: string, scene: number, price: number, now: number) {
  const saving = ({ gold }: Coupon) => Math.min(gold, price);
  const open = coupons
    .filter(coupon => couponState(coupon, now) === 'usable')
    .map(coupon => ({ coupon, reason: whyUseless(coupon, scene, price, now) }))
    .sort(
      ({ coupon: a, reason }, { coupon: b, reason: other }) =>
        Number(Boolean(reason)) - Number(Boolean(other)) || saving(b) - saving(a) || a.gold - b.gold,
    );
  return open.map(({ coupon, reason }, i) => ({
    ...face(coupon, userId),
    gold: coupon.gold,
    canUse: reason ? 0 : 1,
    autoSelect: reason || i ? 0 : 1,
    reason: reason ?? null,
    sign: null,
  }));
}
