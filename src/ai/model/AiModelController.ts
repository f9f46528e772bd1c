import { computed } from 'mobx';
import { Above } from '../../core/Above';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import type { How, Load } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { DayStrip } from '../../kit/days/DayStrip';
import { readPrice } from '../../payments/coins';
import { PayScene } from '../../payments/PayScene';
import { type CouponPrice, withCoupon } from '../../payments/withCoupon';
import { resourceList } from '../../resources/resourceList';
import { AiApi } from '../AiApi';
import { AiTypeUtils } from '../AiTypeUtils';
import { AiDay } from './AiDay';
import type { AiDayData } from './AiModelDataEntity';

/** The page of a model: its days, its record, and what it costs. */
export class AiModelController extends Controller {
  readonly payType: number;
  readonly strip: DayStrip<AiDayData, AiDay>;
  readonly access;
  readonly statistics;
  readonly rates;
  readonly price: Loaded<CouponPrice>;
  readonly notices = new Above(resourceList('app_announce'), 500);

  constructor(readonly code: string) {
    super();
    this.payType = AiTypeUtils.getPayType(code) ?? 0;
    const { payType } = this;
    this.strip = new DayStrip<AiDayData, AiDay>(this.#getDay, AiDay);
    this.access = new Loaded(how => AiApi.getCheck(payType, how), { personal: true });
    this.statistics = new Loaded(how => AiApi.getAiInfo(payType, how), { forAll: true });
    this.rates = new Loaded(how => AiApi.getAiRate(payType, how), { forAll: true });
    this.price = new Loaded(this.#getPrice, { personal: true });
  }

  /** The days, which move on past midnight, and all that stands around them. */
  get loads() {
    return [this.strip.opening, this.access, this.statistics, this.rates, this.price] as const;
  }

  /** What the days wait for. A record that came after them would push them down under the finger. */
  get waitsFor(): Load {
    const { opening } = this.strip;
    return opening.phase === 'ready' ? this.statistics : opening;
  }

  get days() {
    return this.waitsFor.phase === 'loading' ? [] : this.strip.days;
  }

  @computed get allHitIndexes() {
    return (this.strip.opening.value?.tabs ?? []).flatMap(({ allHit }, i) => (allHit ? i : []));
  }

  get payText() {
    if (this.access.value?.isOpen === 1) return '立即续费';
    return this.price.value?.price === 0 ? '限时免费体验' : '立即开通';
  }

  #getDay = (day: string, how: How) => {
    const ask = () => AiApi.getAi(day, this.code, how);
    return day || this.strip.opening.value ? ask() : this.notices.join(ask);
  };

  /** The price is that of the first package. As long as there is none, the last known one stands. */
  #getPrice = async (how: How): Promise<CouponPrice | Failure> => {
    const info = await AiApi.getAiPay(this.payType, how);
    if (info instanceof Failure) return info;
    const price = readPrice(info.priceArray?.[0]?.price);
    return price === null ? (this.price.value ?? { price, couponPrice: null }) : withCoupon(price, PayScene.ai, how);
  };
}
