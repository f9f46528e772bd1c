import { action, computed, observable } from 'mobx';
import { Controller } from '../../core/Container';
import { isInToday, readTimeOrNull } from '../../core/DateFormatUtils';
import { Failure } from '../../core/Failure';
import type { How, Load } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { readPrice } from '../../payments/coins';
import { discountOn } from '../../payments/discountOn';
import { PayScene } from '../../payments/PayScene';
import { AiApi } from '../AiApi';
import { AiTypeUtils } from '../AiTypeUtils';
import { AiDay } from './AiDay';
import type { AiDayData } from './AiModelDataEntity';

/** In coins; null when nobody knows. */
interface Price {
  price: number | null;
  couponPrice: number | null;
}

/** What the server tells when the page opens. */
interface Start {
  /** What it says about the day that shows first. */
  first: AiDayData;
  days: readonly AiDay[];
  /** The place of that day. */
  index: number;
}

/** The page of a model: its days, its record, and what it costs. */
export class AiModelController extends Controller {
  readonly payType: number;
  readonly opening: Loaded<Start>;
  readonly access;
  readonly statistics;
  readonly rates;
  readonly price: Loaded<Price>;
  /** The day that the user has chosen. */
  @observable private accessor chosen: number | null = null;

  constructor(readonly code: string) {
    super();
    this.payType = AiTypeUtils.getPayType(code) ?? 0;
    const { payType } = this;
    const forAll = { follows: () => code };
    this.opening = new Loaded(this.#getStart, forAll);
    this.access = new Loaded(how => AiApi.getCheck(payType, how), { personal: true });
    this.statistics = new Loaded(how => AiApi.getAiInfo(payType, how), forAll);
    this.rates = new Loaded(how => AiApi.getAiRate(payType, how), forAll);
    this.price = new Loaded(this.#getPrice, { personal: true });
  }

  /** All that stands around the days. */
  get loads() {
    return [this.access, this.statistics, this.rates, this.price] as const;
  }

  /** What the days wait for. A record that came after them would push them down under the finger. */
  get waitsFor(): Load {
    return this.opening.phase === 'ready' ? this.statistics : this.opening;
  }

  get days() {
    return this.waitsFor.phase === 'loading' ? [] : (this.opening.value?.days ?? []);
  }

  @computed get allHitIndexes() {
    return this.days.flatMap(({ tab }, i) => (tab.allHit ? i : []));
  }

  get index() {
    return this.chosen ?? this.opening.value?.index ?? 0;
  }

  @action show = (index: number) => {
    this.chosen = index;
  };

  get payText() {
    if (this.access.value?.isOpen === 1) return '立即续费';
    return this.price.value?.price === 0 ? '限时免费体验' : '立即开通';
  }

  #getStart = async (how: How): Promise<Start | Failure> => {
    const first = await AiApi.getAi('', this.code, how);
    if (first instanceof Failure) return first;
    const tabs = (first.dayList ?? []).flatMap(tab => {
      const date = readTimeOrNull(tab.day);
      return date ? { tab, date } : [];
    });
    // The day that the server has chosen, or else today.
    const selected = tabs.findLastIndex(({ tab }) => tab.selected);
    const index = Math.max(0, selected < 0 ? tabs.findIndex(({ date }) => isInToday(date)) : selected);
    const days = tabs.map(({ tab, date }, i) => new AiDay(tab, date, this.code, i === index ? first : null));
    return { first, days, index };
  };

  /** The price is that of the first package. As long as there is none, the last known one stands. */
  #getPrice = async (how: How): Promise<Price | Failure> => {
    const info = await AiApi.getAiPay(this.payType, how);
    if (info instanceof Failure) return info;
    const price = readPrice(info.priceArray?.[0]?.price);
    if (price === null) return this.price.value ?? { price, couponPrice: null };
    return { price, couponPrice: Math.max(0, price - (await discountOn(price, PayScene.ai))) };
  };
}
