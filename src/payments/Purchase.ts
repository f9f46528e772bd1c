import { Failure } from '../core/Failure';
import { pages } from '../core/pages';
import { ToastUtils } from '../core/ToastUtils';
import { wait } from '../core/wait';
import { ConfirmDialog } from '../kit/dialog/ConfirmDialog';
import { userId } from '../server/LocalStore';
import { rememberUser } from '../server/rememberUser';
import type { Bought, Item, Offer } from './Item';
import type { UsableCouponEntity } from './UsableCouponEntity';

/** The server's code for too few coins. */
const tooFew = 1002;

/** Orders whose end nobody has told: how things stood before, and whether they may still be carried out. */
const unsettled = new Map<string, { before: Offer; isOpen: boolean }>();

export const isBought = (before: Offer, now: Offer) =>
  (!before.owned && !!now.owned) || (now.endTime ?? '') > (before.endTime ?? '');

/** A user's attempt to buy an item at an offer. Whoever logs in meanwhile hears nothing of it. */
export class Purchase {
  readonly isSameUser = rememberUser();
  readonly #key: string;

  constructor(
    readonly item: Item,
    readonly offer: Offer,
  ) {
    this.#key = [userId(), item.scene, item.opens ?? item.id].join(' ');
  }

  /**
   * Whether the last order has gone through after all, or the user prefers to wait for it. Gives nothing when the item
   * may be sold.
   */
  async askAboutLast(): Promise<Bought | undefined> {
    const last = unsettled.get(this.#key);
    if (!last) return undefined;
    if (isBought(last.before, this.offer)) return this.succeed(`上次支付已确认，${this.item.verb}成功`);
    if (!last.isOpen) return undefined;
    const content = '再次购买可能会重复付款，确定要继续吗？';
    return (await ConfirmDialog.alert('上一笔支付正在确认中', { content, confirmText: '继续购买' })) ? undefined : null;
  }

  /** Places the order that takes the coins. */
  async order(coupon: UsableCouponEntity | null): Promise<Bought> {
    const { item, offer } = this;
    const answer = await item.order(coupon, offer.price!);
    // It is never sent again: it may have been carried out.
    if (answer instanceof Failure && answer.code === null) return this.#confirmOrder();

    void item.getOffer();
    if (answer === true) {
      await wait(500);
      return this.succeed();
    }
    if (answer.code !== tooFew) return this.fail(answer.message || `${item.verb}失败，请重试`);
    await wait(500);
    if (this.isSameUser() && (await ConfirmDialog.alert('余额不足，是否前往充值'))) void pages.push('/my/recharge');
    return false;
  }

  async #confirmOrder() {
    const bought = await this.#lookForIt();
    if (bought === null) return this.#leaveOpen();
    if (bought) return this.succeed();
    unsettled.set(this.#key, { before: this.offer, isOpen: false });
    return this.fail(`${this.item.verb}失败，请重试`);
  }

  /** Finds out whether the server has got the money and sold the item for it. */
  async confirmPayment(isPaid: boolean) {
    if (!(await this.#lookForIt())) return this.#leaveOpen();
    return this.succeed(isPaid ? '支付成功' : undefined);
  }

  succeed(text = `${this.item.verb}成功`) {
    unsettled.delete(this.#key);
    if (this.isSameUser()) ToastUtils.show(text);
    return true;
  }

  fail(text: string) {
    if (this.isSameUser()) ToastUtils.show(text);
    return false;
  }

  async #leaveOpen() {
    unsettled.set(this.#key, { before: this.offer, isOpen: true });
    const content = '结果稍后可在“我的订单”中查看，请勿重复支付。';
    if (this.isSameUser()) await ConfirmDialog.singleBUTTON('支付结果确认中', content);
    return null;
  }

  /** Looks a few times whether the item has been bought; null when the server doesn't tell. */
  async #lookForIt(): Promise<Bought> {
    const closeLoading = ToastUtils.loading('正在确认支付结果');
    let bought: Bought = null;
    for (const pause of [0, 1000, 2000]) {
      await wait(pause);
      const now = this.isSameUser() ? await this.item.getOffer() : new Failure();
      bought = now instanceof Failure || !this.isSameUser() ? null : isBought(this.offer, now);
      if (bought) break;
    }
    closeLoading();
    return bought;
  }
}
