import { Failure } from '../../core/Failure';
import type { Loaded } from '../../core/Loaded';
import { buy } from '../../payments/buy';
import { readPrice } from '../../payments/coins';
import { PayApi } from '../../payments/PayApi';
import { PayScene } from '../../payments/PayScene';
import { AiApi } from '../AiApi';
import type { AiPayInfoEntity } from '../AiPayInfoEntity';

/** Opens a model for the days of one of its packages, or prolongs it. */
export const buyModel = (payType: number, priceId: number, info: Loaded<AiPayInfoEntity>) =>
  buy({
    scene: PayScene.ai,
    id: String(priceId),
    opens: `model ${payType}`,
    renews: info.value?.appModuleRsp?.openView?.isOpen === 1,
    verb: '购买',
    tellsClosing: true,
    eventId: 'aixq_zfyd',
    async getOffer() {
      const [isLoaded, access] = await Promise.all([info.reload(), AiApi.getCheck(payType, { quiet: false })]);
      if (!isLoaded || access instanceof Failure) return new Failure();
      const price = info.value!.priceArray?.find(({ id }) => id === priceId)?.price;
      return { price: readPrice(price), endTime: access.endTime };
    },
    order: coupon => PayApi.aiOrder(priceId, coupon),
  });
