import type { Account } from '../account/Accounts.ts';
import { signAddress } from '../pictures/addresses.ts';
import { type Answers, refuse } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';
import { ordersOf } from './Orders.ts';
import { featureOrders } from './orderRows.ts';
import { type Seller, scenes, shopOf } from './Shop.ts';

const packages = [
  { id: 401, name: '月度包', days: 30, price: 38, priceOld: '58', tag: '热门' },
  { id: 402, name: '季度包', days: 90, price: 98, priceOld: '174', tag: '5.6折' },
  { id: 403, name: '年度包', days: 365, price: 328, priceOld: '696', tag: '4.7折' },
  { id: 404, name: '体验包', days: 3, price: 0, priceOld: '6', tag: '首次专享' },
];

const vip = 'vip';

/** The trial is for those who have never been members. */
const packagesFor = (user: Account | undefined) =>
  packages.filter(({ price }) => price || !(user && ordersOf(user).endOf(vip)));

/** The end of a membership, in the past too; nothing when there was none. */
export const vipEnd = (account: Account) => ordersOf(account).endOf(vip) || undefined;

export const isVip = (account: Account, now: number) => ordersOf(account).has(vip, now);

export const sellVip: Seller = (id, { me }) => {
  const { name, days, price } = packagesFor(me).find(item => String(item.id) === id) ?? refuse('会员套餐已下架');
  return { name: vip, price, days, memo: '开通会员', title: `会员${name}`, logo: signAddress('member') };
};

export const vipAnswers: Answers = {
  '/user/app-user-vip/vip'(_, { user, now }) {
    const end = user && vipEnd(user);
    return {
      open: Boolean(end && now < end),
      endTime: end ? writeTime(end) : null,
      prices: packagesFor(user).map(({ price, days, ...item }) => ({ ...item, price: `${price}球币` })),
    };
  },

  '/user/app-user-vip/pay'(params, call) {
    const terms = { couponId: params.digitsOrNull('couponId') };
    shopOf(call.world).buy(call, scenes.vip, String(params.integer('priceId')), terms);
    return true;
  },

  '/user/app-user-vip/orderList': featureOrders(scenes.vip),
};
