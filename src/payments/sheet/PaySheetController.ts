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
  coupons: readonly UsableCouponEntity[];
  /** The user's coins. */
  gold: number;
  /** Told when money may begin to move, and when it is certain that none has. */
  onPaying?: () => void;
  onUnpaid?: () => void;
}

/**
 * How the sheet has ended; nothing when the user has closed it. After "coins" the order in coins is still to be placed,
 * and after "open" nobody knows whether the money has moved.
 */
export type PayResult = { code: 'coins'; coupon: UsableCouponEntity | null } | { code: 'paid' | 'failed' | 'open' };

/** Works out what a purchase costs, and takes the money that the coins don't cover. */
export class PaySheetController extends Controller {
  /** The chosen coupon. Of several that the server proposes, the last one counts. */
  @observableRef accessor select: UsableCouponEntity | null;
  /** While an order in money is out, nothing may change and only the close icon closes the sheet. */
  @observable accessor phase: 'ready' | 'ordering' | 'paying' = 'ready';

  constructor(
    readonly request: PayRequest,
    private readonly page: Page<unknown, PayResult>,
  ) {
    super();
    this.select = request.coupons.findLast(coupon => coupon.autoSelect === 1) ?? null;
  }

  override onInit() {
    this.page.mayGoBack = () => this.phase === 'ready';
    // What one user agrees to is never paid by another.
    reaction(userId, () => this.page.close(this.closeResult), { signal: this.signal });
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
    return this.request.coupons.filter(coupon => coupon.canUse === 1).length;
  }

  async chooseCoupon() {
    if (this.phase !== 'ready') return;
    const answer = await CouponPickerSheet.show(this.request.coupons, this.select);
    if (answer !== undefined) this.choose(answer || null);
  }

  @action choose(coupon: UsableCouponEntity | null) {
    if (this.phase === 'ready') this.select = coupon;
  }

  /** What the sheet answers to a user who closes it. Once the pay service is open, the money may be gone. */
  get closeResult(): PayResult | undefined {
    return this.phase === 'paying' ? { code: 'open' } : undefined;
  }

  async pay() {
    if (this.phase !== 'ready') return;
    if (!this.cashNeeded) return this.page.close({ code: 'coins', coupon: this.select });
    if (!alipay.available) return ToastUtils.show('当前设备不支持支付宝支付');

    this.#enter('ordering');
    const certificate = await PayApi.directPay(this.request, this.select, this.needPay);
    if (this.signal.aborted) return;
    if (certificate instanceof Failure) return this.page.close({ code: 'failed' });

    this.#enter('paying');
    this.request.onPaying?.();
    const outcome = await alipay.pay(certificate);
    if (outcome === 'cancelled' || outcome === 'failed') this.request.onUnpaid?.();
    if (this.signal.aborted) return;
    if (outcome === 'cancelled') {
      this.#enter('ready');
      ToastUtils.showDismiss('取消支付');
    } else this.page.close({ code: outcome });
  }

  @action #enter(phase: typeof this.phase) {
    this.phase = phase;
  }
}
