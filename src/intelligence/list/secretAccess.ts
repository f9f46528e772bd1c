import { Failure } from '../../core/Failure';
import { Loaded } from '../../core/Loaded';
import { discountOn } from '../../payments/discountOn';
import { PayScene } from '../../payments/PayScene';
import { IntelligenceApi } from '../IntelligenceApi';

/** Whether the user may read the reports, and what that costs from now on. */
interface SecretAccess {
  open: boolean;
  endTime: string | null;
  /** In coins, before and after the coupon that the server proposes; null when nothing is for sale. */
  price: number | null;
  couponPrice: number | null;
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
      return { open, endTime, price, couponPrice: Math.max(0, price - (await discountOn(price, PayScene.secret))) };
    },
    { personal: true },
  );
  return access;
}
