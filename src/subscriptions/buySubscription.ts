import { Failure } from '../core/Failure';
import type { Loaded } from '../core/Loaded';
import { buy } from '../payments/buy';
import { readPrice } from '../payments/coins';
import { PayApi } from '../payments/PayApi';
import { PayScene } from '../payments/PayScene';
import type { SubsExpertEntity } from './SubsExpertEntity';

/** Subscribes to an expert for one of the periods on offer, or prolongs that. */
export const buySubscription = (expertId: string, type: number, offer: Loaded<SubsExpertEntity | null>) =>
  buy({
    scene: PayScene.subs,
    id: `${expertId}-${type}`,
    opens: expertId,
    renews: offer.value?.isSubscribed,
    verb: '订阅',
    tellsClosing: true,
    eventId: 'dyxq_zfyd',
    async getOffer() {
      if (!(await offer.reload())) return new Failure();
      const { ideaExpertSubs, subsEndTime = null } = offer.value ?? {};
      const option = ideaExpertSubs?.find(option => (option.id ?? 0) === type);
      return { price: readPrice(option?.needPrices), endTime: subsEndTime };
    },
    order: (coupon, price, serial) => PayApi.subsOrder(expertId, type, price, coupon, serial),
  });
