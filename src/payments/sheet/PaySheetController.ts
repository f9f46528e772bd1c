import { action, computed, observable, observableRef, reaction } from 'mobx';
import { Controller } from '../../core/Container';
import { Failure } from '../../core/Failure';
import type { Page } from '../../core/Page';
import { ToastUtils } from '../../core/ToastUtils';
import { alipay } from '../../platform/alipay';
import { userId } from '../../server/LocalStore';
import { roundCoins } from '../coins';
import { PayApi } from '../PayApi';
import type { PayScene } from '../PayScene';
import type { UsableCouponEntity } from '../UsableCouponEntity';
import { CouponPickerSheet } from './CouponPickerSheet';

/** What the user is asked to pay. */
export interface PayRequest {
  scene: PayScene;
  id: string;
  /** In coins, before any coupon. */
  price: number;
  /** Null when nobody knows them. */
  coupons: readonly UsableCouponEntity[] | null;
  /** The user's coins. */
  gold: number;
  /** Told when so much money may begin to move, and when it is certain that none has. */
  onPaying?: (money: number) => void;
  onUnpaid?: () => void;
}

/**
 * How the sheet has ended: with the coupon for the order in coins, which is still to be placed, or with a payment in money.
 * There is nothing when the user has closed it, or nobody knows.
 */
export type PayResult = { coupon: UsableCouponEntity | null } | 'paid' | 'failed';

/** Works out what a purchase costs, and takes the money that the coins don't cover. */
export class PaySheetController extends Controller {
  /** The chosen coupon. Of several that the server proposes, the last one counts. */
  @observableRef accessor select: UsableCouponEntity | null;
  /** While an order in money is out, nothing may change. Once the pay service is open, only the close icon closes the sheet. */
  @observable accessor phase: 'ready' | 'ordering' | 'paying' = 'ready';

  constructor(
    readonly request: PayRequest,
    private readonly page: Page<unknown, PayResult>,
  ) {
    super();
    this.select = request.coupons?.findLast(coupon => coupon.autoSelect === 1) ?? null;
  }

  override onInit() {
    this.page.mayGoBack = () => this.phase !== 'paying';
    // What one user agrees to is never paid by another.
    reaction(userId, () => this.page.close(), { signal: this.signal });
  }

  /** After the coupon. */
  @computed get priceReal() {
    return Math.max(0, roundCoins(this.request.price - (this.select?.gold ?? 0)));
  }

  /** What the coins don't cover, in yuan. */
  @computed get needPay() {
    return Math.max(0, roundCoins(this.priceReal - this.request.gold));
  }

  get cashNeeded() {
    return this.needPay > 0;
  }

  get usable() {
    return this.request.coupons?.filter(coupon => coupon.canUse === 1).length;
  }

  async chooseCoupon() {
    if (this.phase !== 'ready') return;
    const answer = await CouponPickerSheet.show(this.request.coupons ?? [], this.select, this.signal);
    if (answer !== undefined) this.choose(answer || null);
  }

  @action choose(coupon: UsableCouponEntity | null) {
    if (this.phase === 'ready') this.select = coupon;
  }

  async pay() {
    if (this.phase !== 'ready') return;
    if (!this.cashNeeded) return this.page.close({ coupon: this.select });
    if (!alipay.available) return ToastUtils.show('当前设备不支持支付宝支付');

    this.#enter('ordering');
    const certificate = await PayApi.directPay(this.request, this.select, this.needPay);
    if (this.signal.aborted) return;
    if (certificate instanceof Failure) return this.page.close('failed');

    this.#enter('paying');
    this.request.onPaying?.(this.needPay);
    const outcome = await alipay.pay(certificate);
    if (outcome === 'cancelled' || outcome === 'failed') this.request.onUnpaid?.();
    if (this.signal.aborted) return;
    if (outcome === 'cancelled') {
      this.#enter('ready');
      ToastUtils.showDismiss('取消支付');
    } else this.page.close(outcome === 'open' ? undefined : outcome);
  }

  @action #enter(phase: typeof this.phase) {
    this.phase = phase;
  }
}
