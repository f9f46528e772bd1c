import { type Answers, type Params, refuse, refuseMissing } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';
import { paged } from '../world/paging.ts';
import { cashierOf } from './Cashier.ts';
import { choiceRows, couponState, couponsOf, walletRow } from './Coupon.ts';
import { type CoinRecord, coinsOf, roundCoins } from './Ledger.ts';
import { packages } from './packages.ts';
import { shopOf } from './Shop.ts';

const alipay = 1;

function checkPayType(params: Params) {
  if (params.integer('payType') !== alipay) refuse('暂不支持该支付方式');
}

const write = (coins: number) => coins.toFixed(2);

const coinRow = ({ id, time, coins, after, memo }: CoinRecord, userId: string) => ({
  id,
  userId,
  goldSign: coins > 0 ? 1 : 2,
  goldChange: Math.abs(coins),
  goldAfter: after,
  status: 2,
  memo,
  createTime: writeTime(time),
});

export const payments: Answers = {
  '/user/usr-coupon-do/canUseCouponList': (params, { me, now }) =>
    choiceRows(couponsOf(me), me.id, params.integer('scene'), params.real('gold'), now),

  /** The status 1 asks for the coupons that serve or will serve, 0 for the others. */
  '/user/usr-coupon-do/myCouponList'(params, { me, now }) {
    const isOpen = params.integer('status') === 1;
    return couponsOf(me)
      .filter(coupon => ['usable', 'notBegun'].includes(couponState(coupon, now)) === isOpen)
      .map(coupon => walletRow(coupon, me.id, now));
  },

  '/user/usr-do/gold/list': (params, { me }) => paged(params, coinsOf(me).records, record => coinRow(record, me.id)),

  '/user/usr-do/gold/detailInfo'(params, { me }) {
    const record = coinsOf(me).find(params.text('goldId')) ?? refuseMissing('交易不存在');
    return {
      goldId: record.id,
      title: record.memo,
      memo: record.memo,
      goldChange: (record.coins > 0 ? '+' : '') + write(record.coins),
      goldAfter: write(record.after),
      payType: record.way,
      status: '交易成功',
      createTime: writeTime(record.time),
      description: record.note ?? null,
    };
  },

  '/user/usr-do/payItem/rsp': () => packages,

  /** Recharges with a package, or with any amount: then a yuan is a coin. */
  '/user/app-pay/create'(params, { me, now, world }) {
    checkPayType(params);
    const yuan = params.real('payAmt');
    const itemId = params.digits('itemId');
    const chosen = itemId ? (packages.find(({ id }) => id === String(itemId)) ?? refuse('充值套餐已下架')) : undefined;
    if (chosen && chosen.payAmt !== yuan) refuse('价格已更新，请刷新后重试');
    if (!chosen && !(Number.isInteger(yuan) && yuan >= 1 && yuan <= 9999)) refuse('充值金额为1元至9999元');
    return cashierOf(world).write({ account: me, yuan, coins: chosen?.gold ?? yuan }, now);
  },

  /** Buys with all coins that there are, and takes the rest in money. */
  '/user/app-pay/payBuy'(params, call) {
    checkPayType(params);
    const { me, now, world } = call;
    const terms = { couponId: params.digitsOrNull('buyCouponId'), seen: params.real('buyGold') };
    const deal = shopOf(world).offer(call, params.integer('buyType'), params.text('buyId'), terms);
    const yuan = roundCoins(deal.due - coinsOf(me).balance);
    if (yuan <= 0 || yuan !== roundCoins(params.real('payAmt'))) refuse('金额已更新，请重新确认');
    return cashierOf(world).write({ account: me, yuan, coins: yuan, deal }, now);
  },
};
