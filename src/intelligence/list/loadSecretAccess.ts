import { Failure } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { PayScene } from '../../payments/PayScene';
import { type CouponPrice, withCoupon } from '../../payments/withCoupon';
import { IntelligenceApi } from '../IntelligenceApi';

/** Whether the user may read the reports, and what that costs from now on. */
interface SecretAccess extends CouponPrice {
  open: boolean;
  endTime: string | null;
}

/** The price is that of the first package. As long as there is none, the last known one stands. */
export function loadSecretAccess() {
  const access: Loaded<SecretAccess> = new Loaded<SecretAccess>(
    async how => {
      const answer = await IntelligenceApi.getSecretPay(how);
      if (answer instanceof Failure) return answer;
      const { priceList, endTime } = answer;
      const open = answer.open === true;
      const price = priceList?.[0]?.price ?? null;
      if (price === null) return { price, couponPrice: null, ...access.value, open, endTime };
      return { ...(await withCoupon(price, PayScene.secret, how)), open, endTime };
    },
    { personal: true },
  );
  return access;
}
