import { User } from '../account/User';
import { Failure } from '../core/Failure';
import type { How } from '../core/Load';
import { CouponApi } from './CouponApi';
import type { PayScene } from './PayScene';

/** In coins, before and after the coupon that the server proposes; null when nobody knows. */
export interface CouponPrice {
  price: number | null;
  couponPrice: number | null;
}

export async function withCoupon(price: number, scene: PayScene, how: How): Promise<CouponPrice> {
  const coupons = User.isLogin ? await CouponApi.use1Coupons(price, scene, '', how) : [];
  const gold = coupons instanceof Failure ? null : coupons.find(({ autoSelect }) => autoSelect === 1)?.gold;
  return { price, couponPrice: Math.max(0, price - (gold ?? 0)) };
}
