import { User } from '../account/User';
import { Failure } from '../core/Failure';
import { CouponApi } from './CouponApi';
import type { PayScene } from './PayScene';

/** By how many coins the coupon that the server proposes lowers a price. */
export async function discountOn(price: number, scene: PayScene) {
  const coupons = User.isLogin ? await CouponApi.use1Coupons(price, scene) : [];
  return (!(coupons instanceof Failure) && coupons.find(({ autoSelect }) => autoSelect === 1)?.gold) || 0;
}
