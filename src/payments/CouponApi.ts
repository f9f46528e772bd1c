import type { How } from '../core/Load';
import { rowsOf } from '../core/readRows';
import { ask } from '../server/ask';
import { userId } from '../server/LocalStore';
import type { PayScene } from './PayScene';
import { UsableCouponEntity } from './UsableCouponEntity';

export const CouponApi = {
  /** The coupons that may serve for a price. Some are bound to whoever sells. */
  use1Coupons(gold: number, scene: PayScene, otherId: string, how: How) {
    const params = { gold, otherId, scene, userId: userId() };
    return ask('/user/usr-coupon-do/canUseCouponList', rowsOf(UsableCouponEntity), params, { ...how, anyCode: true });
  },
};
