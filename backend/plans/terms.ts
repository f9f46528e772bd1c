import type { Account } from '../account/Accounts.ts';
import { subscriptionOf } from '../experts/Expert.ts';
import { type Order, ordersOf } from '../payments/Orders.ts';
import { type Buyer, type Seller, scenes, shopOf } from '../payments/Shop.ts';
import { isVip } from '../payments/vip.ts';
import { refuse } from '../world/Call.ts';
import { dayOf, minute } from '../world/calendar.ts';
import { results } from './Forecast.ts';
import type { Plan } from './Plan.ts';
import { plansOf } from './Plans.ts';

/** The offers that a plan is sold with, as the server numbers them. */
export const offers = { firstPurchase: 1, followers: 2, members: 3 };
export const offerNames = new Map([
  [offers.firstPurchase, '首购不中退款'],
  [offers.followers, '粉丝不中退款'],
  [offers.members, '会员免费看'],
]);

/** What a plan costs, and the offer that it is sold with. */
export function termsOf(plan: Plan) {
  const random = plan.random('price');
  if (random.chance(0.15)) return { price: 0, real: 0, activityId: null };
  const { price } = plan.expert;
  const real = random.chance(0.2) ? Math.round(price * 6) / 10 : price;
  const activityId = random.pick([...Array<null>(6).fill(null), ...offerNames.keys()]);
  return { price, real, activityId };
}

const nameOf = (plan: Plan) => `plan ${plan.id}`;

const hasBought = (user: Account, plan: Plan) => ordersOf(user).has(nameOf(plan), 0);

/** Free plans and those whose result is known are open to all, the others to buyers and subscribers. */
export const isReadable = (plan: Plan, user: Account | undefined, now: number) =>
  now >= plan.end ||
  termsOf(plan).real === 0 ||
  Boolean(user && (hasBought(user, plan) || ordersOf(user).has(subscriptionOf(plan.expert), now)));

export const tooLate = '方案所含比赛已开始，当前不可付费阅读！';

/** The offer that the buyer gets: not everybody meets its condition. */
function offerFor(plan: Plan, { world, me }: Buyer) {
  const { activityId } = termsOf(plan);
  const knows = ({ goods }: Order) => plansOf(world).find(Number(goods))?.expert === plan.expert;
  if (activityId === offers.followers && me.people.has(plan.expert.expertId)) return activityId;
  if (activityId === offers.firstPurchase && !ordersOf(me).of(scenes.plan).some(knows)) return activityId;
  return undefined;
}

/** The coins of a missed plan come back soon after its end. */
const refundAfter = 10 * minute;

export const sellPlan: Seller = (id, buyer) => {
  const plan = plansOf(buyer.world).find(Number(id)) ?? refuse('方案不存在');
  if (buyer.now < plan.publishedAt) refuse('方案不存在');
  if (buyer.now >= plan.begin) refuse(tooLate);
  if (isReadable(plan, buyer.me, buyer.now)) refuse('您已可查看该方案，无需购买');
  const { real } = termsOf(plan);
  const activityId = offerFor(plan, buyer);
  const hasMissed = () => plan.ending.result === results.miss;
  return {
    name: nameOf(plan),
    price: real,
    memo: '购买方案',
    title: plan.expert.name,
    activityId,
    failedAt: activityId ? () => (hasMissed() ? plan.end + refundAfter : undefined) : undefined,
  };
};

/** What a member opens without coins: one plan a day. */
export function openForMember(plan: Plan, call: Buyer) {
  const { me, now, world } = call;
  const isToday = ({ time, item }: Order) => item.activityId === offers.members && dayOf(time) === dayOf(now);
  if (!isVip(me, now)) refuse('开通会员后可免费解锁');
  if (termsOf(plan).activityId !== offers.members) refuse('该方案不支持会员免费看');
  if (ordersOf(me).of(scenes.plan).some(isToday)) refuse('今日解锁已达上限');
  const deal = shopOf(world).offer(call, scenes.plan, String(plan.id), {});
  const item = { ...deal.item, price: 0, activityId: offers.members };
  shopOf(world).complete(call, { ...deal, item, due: 0 });
}
