import { Failure } from '../core/Failure';
import { pages } from '../core/pages';
import { ToastUtils } from '../core/ToastUtils';
import { wait } from '../core/wait';
import { ConfirmDialog } from '../kit/dialog/ConfirmDialog';
import { userId } from '../server/LocalStore';
import { rememberUser } from '../server/rememberUser';
import type { Bought, Item, Offer } from './Item';
import type { UsableCouponEntity } from './UsableCouponEntity';
import { UnsettledOrder, unsettled } from './unsettled';

/** The server's code for too few coins. */
const tooFew = 1002;

/** For how long users wait to hear whether they have bought something. */
const patience = 10_000;

type Standing = Readonly<Partial<Record<'owned', boolean | null> & Record<'endTime', string | null>>>;

export const isBought = (before: Standing, now: Standing) =>
  (!before.owned && !!now.owned) || (now.endTime ?? '') > (before.endTime ?? '');

/** A user's attempt to buy an item at an offer. Whoever logs in meanwhile hears nothing of it. */
export class Purchase {
  readonly isSameUser = rememberUser();
  readonly #id: string;
  /** The attempt before, if nobody knows how it ended. */
  readonly #last: UnsettledOrder | undefined;

  constructor(
    readonly item: Item,
    readonly offer: Offer,
  ) {
    this.#id = [userId(), item.scene, item.opens ?? item.id].join(' ');
    this.#last = unsettled.find(this.#id);
  }

  /**
   * Whether the last order has gone through after all, or the user prefers to wait for it. Gives nothing when the item
   * may be sold.
   */
  async askAboutLast(): Promise<Bought | undefined> {
    if (!this.#last) return undefined;
    if (isBought(this.#last, this.offer)) return this.succeed(`上次支付已确认，${this.item.verb}成功`);
    if (!this.#last.isOpen) return undefined;
    const content = '再次购买可能会重复付款，确定要继续吗？';
    return (await ConfirmDialog.alert('上一笔支付正在确认中', { content, confirmText: '继续购买' })) ? undefined : null;
  }

  /** Keeps in mind that the item may be bought from now on; an open end, that this may take long. */
  begin = (isOpen = true) => {
    const { owned = null, endTime = null } = this.offer;
    const order = { id: this.#id, time: Date.now(), owned, endTime, isOpen: isOpen || !!this.#last?.isOpen };
    unsettled.set(this.#id, new UnsettledOrder(order));
  };

  /** The attempt has certainly bought nothing. */
  drop = () => unsettled.set(this.#id, this.#last);

  /** Places the order that takes the coins. */
  async order(coupon: UsableCouponEntity | null): Promise<Bought> {
    const { item, offer } = this;
    this.begin(false);
    const answer = await item.order(coupon, offer.price!);
    // It is never sent again: it may have been carried out.
    if (answer instanceof Failure && answer.code === null) return this.#confirmOrder();

    void item.getOffer();
    if (answer === true) {
      await wait(500);
      return this.succeed();
    }
    this.drop();
    if (answer.code !== tooFew) return this.fail(answer.message || `${item.verb}失败，请重试`);
    await wait(500);
    if (this.isSameUser() && (await ConfirmDialog.alert('余额不足，是否前往充值'))) void pages.push('/my/recharge');
    return false;
  }

  async #confirmOrder() {
    const bought = await this.#lookForIt();
    if (bought) return this.succeed();
    if (bought === null) {
      this.begin();
      return this.#leaveOpen();
    }
    return this.fail(`${this.item.verb}失败，请重试`);
  }

  /** Finds out whether the server has got the money and sold the item for it. */
  async confirmPayment(isPaid: boolean) {
    if (!(await this.#lookForIt())) return this.#leaveOpen();
    return this.succeed(isPaid ? '支付成功' : undefined);
  }

  succeed(text = `${this.item.verb}成功`) {
    unsettled.set(this.#id, undefined);
    if (this.isSameUser()) ToastUtils.show(text);
    return true;
  }

  fail(text: string) {
    if (this.isSameUser()) ToastUtils.show(text);
    return false;
  }

  async #leaveOpen() {
    const content = '结果稍后可在“我的订单”中查看，请勿重复支付。';
    if (this.isSameUser()) await ConfirmDialog.singleBUTTON('支付结果确认中', content);
    return null;
  }

  /** Looks a few times whether the item has been bought; null when the server doesn't tell, or not in time. */
  async #lookForIt(): Promise<Bought> {
    const end = Date.now() + patience;
    const closeLoading = ToastUtils.loading('正在确认支付结果');
    let bought: Bought = null;
    for (const pause of [0, 1000, 2000]) {
      await wait(pause);
      const now = this.isSameUser() ? await this.item.getOffer() : new Failure();
      bought = now instanceof Failure ? null : isBought(this.offer, now);
      if (bought || !this.isSameUser() || Date.now() > end) break;
    }
    closeLoading();
    return this.isSameUser() ? bought : null;
  }
}
