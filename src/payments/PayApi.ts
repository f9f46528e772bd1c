import type { How } from '../core/Load';
import { pageOf, rowsOf } from '../core/readRows';
import { text } from '../core/record';
import { ask, done } from '../server/ask';
import { userId } from '../server/LocalStore';
import { MyCouponEntity } from './coupons/MyCouponEntity';
import { CoinDetailEntity } from './history/CoinDetailEntity';
import { CoinRecordEntity } from './history/CoinRecordEntity';
import { PayOrderEntity } from './PayOrderEntity';
import type { PayScene } from './PayScene';
import { RechargeItemEntity } from './recharge/RechargeItemEntity';
import type { UsableCouponEntity } from './UsableCouponEntity';

type Coupon = UsableCouponEntity | null;

const alipay = 1;

/** What the pay service takes. An order without it can't be paid, and counts as none. */
const certificate = (order: unknown) => text(new PayOrderEntity(order).payCertificate, 'payCertificate');

/** Places an order that takes the user's coins. Its caller tells how it went. */
const order = (path: string, coupon: Coupon, params: object) =>
  ask(
    path,
    done,
    { couponGold: coupon?.gold ?? null, couponId: coupon?.id ?? null, ...params },
    { showLoading: true, showToast: false },
  );

export const PayApi = {
  /** The coupons of the user: 1 for those that serve or will serve, 0 for the others. */
  myCoupons: (status: number, how: How) =>
    ask(
      '/user/usr-coupon-do/myCouponList',
      rowsOf(MyCouponEntity),
      { status, userId: userId() },
      { ...how, anyCode: true },
    ),

  getCoinHistory(page: number, how: How) {
    const pageSize = 10;
    const params = { data: { status: 2, userId: userId() }, page, pageSize };
    return ask('/user/usr-do/gold/list', pageOf(CoinRecordEntity, pageSize), params, how);
  },

  coinDetail: (goldId: string, how: How) =>
    ask('/user/usr-do/gold/detailInfo', CoinDetailEntity, { goldId, userId: userId() }, how),

  getRechargeList: (how: How) =>
    ask('/user/usr-do/payItem/rsp', rowsOf(RechargeItemEntity), { platformType: '1' }, how),

  /** Orders coins, a package or any amount of yuan, and gives the certificate to pay with. */
  generatePay(itemId: string | null, payAmt: number) {
    const params = { itemId: itemId ?? 0, payAmt, payType: alipay, userId: userId() };
    return ask('/user/app-pay/create', certificate, params, { quiet: false });
  },

  /** Orders something, part of it for money, and gives the certificate to pay with. */
  directPay(bought: { id: string; scene: PayScene; price: number }, coupon: Coupon, payAmt: number) {
    const params = {
      buyCouponGold: coupon?.gold ?? null,
      buyCouponId: coupon?.id == null ? null : String(coupon.id),
      buyGold: bought.price,
      buyId: bought.id,
      buyType: bought.scene,
      payAmt,
      payType: alipay,
    };
    return ask('/user/app-pay/payBuy', certificate, params, { quiet: false });
  },

  planOrder(planId: string, gold: number, coupon: Coupon) {
    const couponId = coupon?.id == null ? null : String(coupon.id);
    return order('/plan/app-plan-do/order', coupon, { gold, planId, userId: userId(), couponId });
  },

  /** Opens a plan that members may read for nothing. */
  vipPlanPay: (planId: string) => ask('/plan/app-plan-do/vipPlanOrder', done, { planId }, { showToast: false }),

  planFormOrder: (issueId: number, pay: number, coupon: Coupon) =>
    order('/plan/app-plan-list/order', coupon, { pay, issueId }),

  /** Buys a package of a model, or one of its picks. */
  aiOrder: (priceId: number, coupon: Coupon, { aiId = null }: { aiId?: number | null } = {}) =>
    order('/ai/app-ai-order/pay', coupon, { priceId, aiId }),

  secretOrder: (priceId: number, coupon: Coupon) => order('/info/app-reveal/order', coupon, { priceId }),

  /** By its serial number the server knows an order that it has booked already. */
  subsOrder: (expertId: string, subsType: number, gold: number, coupon: Coupon, seq: string) =>
    order('/plan/app-idea/expertSubs', coupon, { gold, expertId, seq, subsType }),

  vipOrder: (priceId: number, coupon: Coupon) => order('/user/app-user-vip/pay', coupon, { priceId }),
};
