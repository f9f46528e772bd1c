/*
 * Sells coupons for points. The catalogue is built once, when the module loads, by crossing four
 * prices with six kinds, which makes 24 goods with fixed ids. The list marks what the buyer's
 * balance covers, but an exchange checks the balance again before it books the cost in the ledger
 * and adds the coupon to the user's own.
 */
import { couponsOf } from '../payments/Coupon.ts';
import { type Buyer, type Scene, scenes, shopOf } from '../payments/Shop.ts';
import type { Sign } from '../pictures/sign.ts';
import { jump } from '../resources/entries.ts';
import { refuse } from '../world/Call.ts';
import { hour } from '../world/calendar.ts';
import { pointsOf } from './pointsOf.ts';

/** What coupons cost, by the coins that they save. */
const prices = new Map([
  [2, 40],
  [5, 200],
  [10, 500],
  [30, 3000],
]);
/**
 * Added to the time of the exchange, so it has to be in the same unit as now.
 */
const validity = 30 * 24 * hour;

/** What the coupons serve for, and where that is sold. */
const kinds: readonly { name: string; sign: Sign; scene?: Scene; path: string }[] = [
  { name: '通用', sign: 'free', path: '/home/vip' },
  { name: '方案', sign: 'planForm', scene: scenes.plan, path: '/expert' },
  { name: '会员', sign: 'member', scene: scenes.vip, path: '/home/vip' },
  { name: '大数据', sign: 'data', scene: scenes.ai, path: '/pick/ai' },
  { name: '情报', sign: 'intelligence', scene: scenes.intelligence, path: '/match/secretList' },
  { name: '订阅', sign: 'subscription', scene: scenes.subscription, path: '/pick/subs' },
];

/**
 * The id is the coins times 100 plus the index of the kind: 2 coins of the third kind give 202, 30
 * coins of the last give 3005. Reordering the kinds changes the ids.
 */
export const goods = [...prices].flatMap(([gold, points]) =>
  kinds.map((kind, i) => ({ id: gold * 100 + i, gold, kind, points })),
);

export function goodsRows(buyer: Buyer) {
  const { balance } = pointsOf(buyer);
  return goods.map(({ id, gold, kind, points }) => ({
    id,
    name: `${gold}球币${kind.name}券`,
    logo: `/pictures/voucher/${id}.svg`,
    points,
    isTake: balance >= points ? 1 : 0,
  }));
}

/** Gives a coupon for points. */
export function exchange(id: number, buyer: Buyer) {
  const { gold, kind, points } = goods.find(item => item.id === id) ?? refuse('商品已下架');
  const { me, now, world } = buyer;
  const ledger = pointsOf(buyer);
  // A balance equal to the price is enough, just as in the list.
  if (ledger.balance < points) refuse('积分不足');
  const name = `${gold}球币${kind.name}券`;
  ledger.book({ id: shopOf(world).number(now), time: now, coins: -points, memo: `兑换${name}`, way: '积分' });
  couponsOf(me).push({
    id: 8001 + couponsOf(me).length,
    name,
    gold,
    from: 0,
    ...(kind.scene && { scenes: [kind.scene] }),
    start: now,
    end: now + validity,
    remark: '积分兑换，30天内有效',
    useUrl: jump(kind.path),
  });
}
