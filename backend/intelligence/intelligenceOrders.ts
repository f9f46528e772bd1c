import type { Account } from '../account/Accounts.ts';
import { ordersOf } from '../payments/Orders.ts';
import { featureOrders } from '../payments/orderRows.ts';
import { type Seller, scenes, shopOf } from '../payments/Shop.ts';
import { signAddress } from '../pictures/addresses.ts';
import { type Answers, refuse } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';

/** The last one is for those who have never bought any. */
const options = [
  { id: 501, days: 1, price: 18, priceOld: 28, name: '1天', info: null, tag: null },
  { id: 502, days: 7, price: 68, priceOld: 126, name: '7天', info: '每天不到10球币', tag: '5.4折' },
  { id: 503, days: 30, price: 198, priceOld: 540, name: '30天', info: '每天不到7球币', tag: '3.7折' },
  { id: 504, days: 90, price: 498, priceOld: 1620, name: '90天', info: '每天不到6球币', tag: null },
  { id: 505, days: 1, price: 0, priceOld: 18, name: '新客体验', info: '限领一次', tag: null },
];
const trial = options.at(-1)!;

const name = 'intelligence';

const isTried = (account: Account | undefined) => account && ordersOf(account).has(name, 0);

/** Whether somebody may read the reports. */
export const canReadReports = (user: Account, now: number) => ordersOf(user).has(name, now);

export const sellIntelligence: Seller = (id, { me }) => {
  const option = options.find(option => String(option.id) === id) ?? refuse('套餐已下架');
  if (option === trial && isTried(me)) refuse('新客体验仅限领取一次');
  const { price, days } = option;
  return { name, price, days, memo: '开通海外情报', title: '海外情报', logo: signAddress('intelligence') };
};

export const intelligenceOrders: Answers = {
  '/info/app-reveal/revealPrice'(_, { user, now }) {
    const end = user && ordersOf(user).endOf(name);
    return {
      open: Boolean(end && now < end),
      endTime: end ? writeTime(end) : null,
      priceList: options.filter(option => option !== trial || !isTried(user)).map(({ days, ...option }) => option),
    };
  },

  '/info/app-reveal/order'(params, call) {
    const terms = { couponId: params.digitsOrNull('couponId') };
    shopOf(call.world).buy(call, scenes.intelligence, String(params.integer('priceId')), terms);
    return true;
  },

  '/info/app-reveal/orderList': featureOrders(scenes.intelligence),
};
