import { User } from '../account/User';
import { rewriteTime } from '../core/DateFormatUtils';
import { Failure } from '../core/Failure';
import { log } from '../core/log';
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
  #last: UnsettledOrder | undefined;
  /** This attempt, from when on it may buy something. */
  #order: UnsettledOrder | undefined;

  constructor(
    readonly item: Item,
    readonly offer: Offer,
    /** The user's coins. */
    readonly gold: number,
    /** Closes the dialogs. */
    readonly signal: AbortSignal,
  ) {
    this.#id = [userId(), item.scene, item.opens ?? item.id].join(' ');
    this.#last = unsettled.find(this.#id);
  }

  /** Whether it may still buy something, whatever the user does. */
  get isOut() {
    return !!this.#order;
  }

  /**
   * Finds out how the last order has ended. Gives what users must know before they buy, if anything, or else whether they
   * have got what they want.
   */
  async settleLast(): Promise<Bought | string> {
    const { item, offer } = this;
    if (!this.#last) return '';
    if (isBought(this.#last, offer)) {
      if (!item.renews) return this.succeed(`上次支付已确认，${item.verb}成功`);
      this.#forgetLast();
      return `上次支付已到账\n有效期至${rewriteTime(offer.endTime, 'yyyy-MM-dd')}`;
    }
    if (this.#last.hasBecomeCoins(this.gold)) {
      this.#forgetLast();
      return '上次支付的金额已存入球币余额';
    }
    if (offer.price === null) return '';
    const content = '再次购买可能会重复付款，确定要继续吗？';
    const options = { content, confirmText: '继续购买', signal: this.signal };
    return (await ConfirmDialog.alert('上一笔支付正在确认中', options)) ? '' : null;
  }

  #forgetLast() {
    this.#last = undefined;
    unsettled.set(this.#id, undefined);
  }

  /** Keeps in mind that the item may be bought from now on, for coins or partly for money. */
  begin = (money: number | null = null) => {
    const { owned = null, endTime = null } = this.offer;
    const last = this.#last;
    if (money !== null) unsettled.loseTrackOfCoins();
    this.#order = new UnsettledOrder({
      id: this.#id,
      time: Date.now(),
      owned,
      endTime,
      goods: this.item.id,
      serial: (last?.goods === this.item.id && last.serial) || String(Date.now() * 1000),
      money,
      // With two orders out, nobody could tell whose money has come.
      gold: last ? null : this.gold,
    });
    unsettled.set(this.#id, this.#order);
    return this.#order;
  };

  /** The attempt has certainly bought nothing. */
  drop = () => {
    // By then another may have followed, and is out.
    if (unsettled.find(this.#id)?.time === this.#order?.time) unsettled.set(this.#id, this.#last);
    this.#order = undefined;
  };

  /** Places the order that takes the coins. */
  async order(coupon: UsableCouponEntity | null): Promise<Bought> {
    const { item, offer } = this;
    const { serial } = this.begin();
    const answer = await item.order(coupon, offer.price!, serial!);
    // It is never sent again: it may have been carried out, or will be.
    if (answer instanceof Failure && answer.code === null) return this.confirm();

    void item.getOffer();
    if (answer === true) {
      await wait(500);
      return this.succeed();
    }
    this.drop();
    if (answer.code !== tooFew) return this.fail(answer.message || `${item.verb}失败，请重试`);
    const { signal } = this;
    if (signal.aborted) return this.fail('球币余额不足');
    await wait(500);
    if (this.isSameUser() && (await ConfirmDialog.alert('余额不足，是否前往充值', { signal }))) {
      void pages.push('/my/recharge');
    }
    return false;
  }

  /** Finds out how an order has ended of which no reply tells. */
  async confirm(text?: string): Promise<Bought> {
    const end = await this.#lookForEnd();
    if (end === 'bought') return this.succeed(text);
    if (end === 'coins') {
      this.drop();
      await this.#tell('支付金额已存入球币余额', '商品未能购买，您可以用这些球币重新购买。');
      return false;
    }
    // The pay service has answered after all.
    if (!this.isOut) return this.fail('支付已取消，未购买');
    await this.#tell('支付结果确认中', '结果稍后可在“我的订单”中查看，请勿重复支付。');
    return null;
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

  async #tell(title: string, content: string) {
    if (!this.isSameUser()) return;
    // The next payment waits for no answer.
    if (this.signal.aborted) ToastUtils.show(title);
    else await ConfirmDialog.singleBUTTON(title, content, { signal: this.signal });
  }

  async #lookForEnd() {
    const closeLoading = ToastUtils.loading('正在确认支付结果');
    try {
      return await this.#look();
    } finally {
      closeLoading();
    }
  }

  /** Looks a few times whether the item has been bought, or its money has come as coins. */
  async #look(): Promise<'bought' | 'coins' | 'open'> {
    const end = Date.now() + patience;
    let hasBecomeCoins = false;
    for (const pause of [0, 1000, 2000]) {
      await wait(pause);
      if (!this.isSameUser() || Date.now() > end) break;
      const now = await this.#getOffer();
      if (now instanceof Failure || !this.isSameUser()) continue;
      if (isBought(this.offer, now)) return 'bought';
      // The coins come first, and the server takes them for the item a moment later.
      if (hasBecomeCoins) return 'coins';
      hasBecomeCoins = await this.#hasBecomeCoins();
    }
    return 'open';
  }

  /** What is out must be told also when the seller breaks down. */
  async #getOffer() {
    try {
      return await this.item.getOffer();
    } catch (error) {
      log('offer', error);
      return new Failure();
    }
  }

  async #hasBecomeCoins() {
    if (!this.#order?.money) return false;
    await User.fetchUserInfo({ fetchFocus: false });
    return this.isSameUser() && !!this.#order?.hasBecomeCoins(User.userInfo?.qiuGold);
  }
}
