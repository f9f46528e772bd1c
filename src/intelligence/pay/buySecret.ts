import { Failure } from '../../core/Failure';
import type { Loaded } from '../../core/Loaded';
import { buy } from '../../payments/buy';
import { PayApi } from '../../payments/PayApi';
import { PayScene } from '../../payments/PayScene';
import type { SecretPriceEntity } from '../SecretPriceEntity';

/** Opens all reports for the days of a package, or prolongs that. */
export const buySecret = (priceId: number, offer: Loaded<SecretPriceEntity>) =>
  buy({
    scene: PayScene.secret,
    id: String(priceId),
    opens: 'reports',
    renews: offer.value?.open ?? false,
    verb: '购买',
    eventId: 'jmnc_zfyd',
    async getOffer() {
      if (!(await offer.reload())) return new Failure();
      const { priceList, endTime } = offer.value!;
      return { price: priceList?.find(({ id }) => id === priceId)?.price ?? null, endTime };
    },
    order: coupon => PayApi.secretOrder(priceId, coupon),
  });
