import { User } from '../account/User';
import { Failure, nothingIfRefused } from '../core/Failure';
import { invalidate } from '../core/Load';
import { pages } from '../core/pages';
import { overlay, ToastUtils } from '../core/ToastUtils';
import { waitFor } from '../core/waitFor';
import { onEvent } from '../platform/analytics';
import { userId } from '../server/LocalStore';
import { rememberUser } from '../server/rememberUser';
import { CouponApi } from './CouponApi';
import type { Bought, Item } from './Item';
import { isBought, Purchase } from './Purchase';
import { payAlone } from './payAlone';
import { PaySheet } from './sheet/PaySheet';

/**
 * Sells an item: asks for the login, shows the price of this moment in the pay sheet, with the coupons that serve, and
 * places the order. The user is told how it went.
 */
export async function buy(item: Item): Promise<Bought> {
  if (!User.isLogin) {
    await User.doLogin();
    return false;
  }
  const bought = await payAlone(async signal => {
    const bought = await sell(item, signal);
    // However it has ended, an earlier order may have arrived meanwhile.
    invalidate();
    if (bought !== null) onEvent(item.eventId + (bought ? '_qrzf' : '_qxzf'));
    void User.fetchUserInfo({ fetchFocus: false });
    return bought;
  });
  return bought === undefined ? false : bought;
}

/** The signal closes what is open. The news, if any, tell why the sheet opens again. */
async function sell(item: Item, signal: AbortSignal, news = ''): Promise<Bought> {
  const isSameUser = rememberUser();
  const { signal: leaving } = pages.top!;
  const asked = await waitFor(leaving, '加载失败，请检查网络', () => prepare(item));
  if (asked instanceof Failure || !isSameUser()) return false;

  const { offer, gold, coupons } = asked;
  const purchase = new Purchase(item, offer, gold, signal);
  const last = await purchase.settleLast();
  if (typeof last !== 'string') return last;
  // Bought on another phone, or free by now.
  if (offer.owned) return purchase.succeed('现已可查看，无需支付');
  if (offer.price === null) return purchase.fail(last || (offer.whyClosed ?? '该商品已下架'));

  const request = { scene: item.scene, id: item.id, price: offer.price, gold, coupons };
  const answer = PaySheet.show({ ...request, onPaying: purchase.begin, onUnpaid: purchase.drop }, signal);
  if (last || news) ToastUtils.showDismiss(last || news, 3);
  const result = await answer;
  // However the sheet has closed, the money may be gone.
  if (result === 'paid' || purchase.isOut) return purchase.confirm(result && '支付成功');
  if (!result) return item.tellsClosing && !last && !signal.aborted ? purchase.fail('购买失败') : false;
  if (result === 'failed') {
    void item.getOffer();
    // A word of the server stays until it has been read.
    return overlay.item ? false : purchase.fail('购买失败');
  }

  // The order in coins names no price, and the sheet may have been open for long.
  const now = await waitFor(leaving, '加载失败，请检查网络', () => item.getOffer());
  // Whoever goes back has confirmed the price, and would take it for bought.
  if (leaving.aborted) return purchase.fail('支付已取消，未购买');
  if (now instanceof Failure || !isSameUser()) return false;
  if (now.price !== offer.price) return sell(item, signal, '价格已更新，请重新确认');
  if (isBought(offer, now)) return sell(item, signal, '您刚刚已购买过，请确认是否再次购买');
  return purchase.order(result.coupon);
}

/** Asks for all that the pay sheet shows, so that it opens complete. */
async function prepare(item: Item) {
  const profile = User.fetchUserInfo({ fetchFocus: false });
  const offer = await item.getOffer();
  if (offer instanceof Failure) return offer;
  // Something free would only waste one.
  const coupons = offer.price ? await findCoupons(item, offer.price) : [];
  if (coupons instanceof Failure) return coupons;
  // Only a new profile tells the balance: for coins that have come since the last one, the sheet would ask for money again.
  if (!(await profile)) return new Failure();
  return { offer, coupons, gold: User.userInfo?.qiuGold ?? 0 };
}

/** Whose last list of coupons got lost, and for what. */
let lostFor = '';

/** The coupons that serve, or null when the pay sheet has to do without: nobody knows them. */
async function findCoupons({ scene, id, couponsOf = '' }: Item, price: number) {
  const purchase = [userId(), scene, id].join(' ');
  const coupons = await nothingIfRefused(CouponApi.use1Coupons(price, scene, couponsOf, { quiet: false }));
  // A lost reply must not cost anybody their coupon, but whoever tries again may buy without.
  if (coupons instanceof Failure && lostFor === purchase) return null;
  lostFor = coupons instanceof Failure ? purchase : '';
  return coupons ?? [];
}
