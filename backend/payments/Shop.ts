import type { Account } from '../account/Accounts.ts';
import { type Call, Refusal, refuse } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';
import { kept } from '../world/kept.ts';
import type { World } from '../world/World.ts';
import { type Coupon, couponsOf, whyUseless } from './Coupon.ts';
import { coinsOf, roundCoins } from './Ledger.ts';
import { type Order, ordersOf } from './Orders.ts';

/** What is paid for, as the app numbers it. */
export const scenes = { plan: 1, subscription: 2, ai: 3, vip: 4, intelligence: 5, planForm: 6 } as const;
export type Scene = (typeof scenes)[keyof typeof scenes];

/** Who buys, and when. */
export type Buyer = Pick<Call, 'world' | 'now' | 'me'>;

export interface Item {
  /** What it opens. A package opens the same as the others of its kind. */
  name: string;
  /** In coins. */
  price: number;
  /** How the coin history calls the purchase. */
  memo: string;
  /** How long it is open. What has no end is sold to nobody twice. */
  days?: number;
  /** How the list of orders shows it, where that doesn't follow from the goods themselves. */
  title?: string;
  logo?: string;
  tagKey?: string;
  /** The offer that it is sold with. */
  activityId?: number | undefined;
  /** When it has turned out not to be worth its coins, which then come back; nothing as long as it may be. */
  failedAt?: (() => number | undefined) | undefined;
}

/** Tells what is sold under an id, or refuses to sell it. */
export type Seller = (id: string, buyer: Buyer) => Item;

interface Terms {
  couponId?: number | null | undefined;
  /** The price that the buyer has seen: nobody pays another. */
  seen?: number;
}

/** A price that a buyer has agreed to. */
export interface Deal {
  scene: Scene;
  goods: string;
  item: Item;
  coupon: Coupon | undefined;
  /** What is left to pay, in coins. */
  due: number;
}

export const waysToPay = { coins: '球币', money: '支付宝' };

/** Sells everything that costs coins. Each room only says what it has to sell. */
export class Shop {
  /** By scene. */
  readonly sellers: Record<number, Seller> = {};
  #count = 0;

  /** Says what the goods cost the buyer; refuses what can't be bought, a price that has changed and a coupon that doesn't serve. */
  offer(buyer: Buyer, scene: number, goods: string, { couponId, seen }: Terms): Deal {
    const item = (this.sellers[scene] ?? refuse('商品不存在'))(goods, buyer);
    if (seen !== undefined && roundCoins(seen) !== item.price) refuse('价格已更新，请刷新后重试');
    const coupon = couponId ? couponsOf(buyer.me).find(({ id }) => id === couponId) : undefined;
    if (couponId && (!coupon || whyUseless(coupon, scene, item.price, buyer.now))) refuse('优惠券不可用，请重新选择');
    const due = roundCoins(Math.max(0, item.price - (coupon?.gold ?? 0)));
    const deal = { scene: scene as Scene, goods, item, coupon, due };
    checkOpen(buyer.me, deal);
    return deal;
  }

  /** Buys with coins. An order that comes again under its serial number is the same order. */
  buy(buyer: Buyer, scene: number, goods: string, terms: Terms & { serial?: string | undefined }) {
    return (
      ordersOf(buyer.me).withSerial(terms.serial) ??
      this.complete(buyer, this.offer(buyer, scene, goods, terms), terms.serial)
    );
  }

  /** Takes the coins and the coupon, and writes the order. */
  complete({ me, now }: Buyer, deal: Deal, serial?: string): Order {
    checkOpen(me, deal);
    const { item, coupon, due, ...what } = deal;
    if (coinsOf(me).balance < due) throw new Refusal(1002, '球币余额不足');
    const id = this.number(now);
    if (due) coinsOf(me).book({ id, time: now, coins: -due, memo: item.memo, way: waysToPay.coins, note: item.title });
    if (coupon) coupon.orderId = id;
    const saved = roundCoins(item.price - due);
    const order = { ...what, id, time: now, item, gold: due, saved, couponId: coupon?.id, serial };
    ordersOf(me).add(order);
    return order;
  }

  /** Adds coins that somebody has paid for. */
  recharge(account: Account, id: string, time: number, coins: number) {
    coinsOf(account).book({ id, time, coins, memo: '球币充值', way: waysToPay.money });
  }

  /** Brings back the coins of what has failed by now. */
  refund(account: Account, now: number) {
    const coins = coinsOf(account);
    for (const order of ordersOf(account).refundable) {
      const failedAt = order.item.failedAt!();
      if (failedAt === undefined || failedAt > now) continue;
      order.refunded = true;
      const time = Math.max(failedAt, coins.records[0]!.time);
      coins.book({
        id: this.number(time),
        time,
        coins: order.gold,
        memo: '不中退款',
        way: waysToPay.coins,
        note: order.id,
      });
    }
  }

  /** A new order number. */
  number = (now: number) => writeTime(now).replace(/\D/g, '') + String(++this.#count).padStart(6, '0');
}

/** Others may have bought it or used the coupon since the price was agreed. */
function checkOpen(account: Account, { item, coupon }: Deal) {
  if (item.days === undefined && ordersOf(account).has(item.name, 0)) refuse('您已购买过，无需重复支付');
  if (coupon?.orderId) refuse('优惠券已使用');
}

export const shopOf = kept((_: World) => new Shop());
