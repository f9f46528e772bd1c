import { User } from '../account/User';
import { Failure } from '../core/Failure';
import { oneAtATime } from '../core/oneAtATime';
import { pages } from '../core/pages';
import { ToastUtils } from '../core/ToastUtils';
import { waitFor } from '../core/waitFor';
import { Utils } from '../kit/Utils';
import { rememberUser } from '../server/rememberUser';
import { CouponApi } from './CouponApi';
import type { Bought, Item } from './Item';
import { orderWithCoins } from './orderWithCoins';
import { PaySheet } from './sheet/PaySheet';
import { askAboutLast, confirmPayment, forgetLast } from './unsettled';

/** Only one payment runs at a time, whatever is paid for. */
export const payAlone = oneAtATime(<T>(pay: () => Promise<T>) => pay());

/**
 * Sells an item: asks for the login, shows the price of this moment in the pay sheet, with the coupons that serve, and
 * places the order. The user is told how it went.
 */
export async function buy(item: Item): Promise<Bought> {
  if (!User.isLogin) {
    await User.doLogin();
    return false;
  }
  const bought = await payAlone(async () => {
    const bought = await sell(item);
    if (bought !== null) Utils.onEvent(item.eventId + (bought ? '_qrzf' : '_qxzf'));
    if (bought) forgetLast(item);
    void User.fetchUserInfo({ fetchFocus: false });
    return bought;
  });
  return bought === undefined ? false : bought;
}

async function sell(item: Item): Promise<Bought> {
  const isSameUser = rememberUser();
  const { signal } = pages.top!;
  const asked = await waitFor(signal, '加载失败，请检查网络', () => prepare(item));
  if (asked instanceof Failure || !isSameUser()) return false;

  const { offer, ...terms } = asked;
  const last = await askAboutLast(item, offer);
  if (last !== undefined) return last;
  if (offer.owned) return tell('您已购买过，无需重复支付', true);
  if (offer.price === null) return tell(offer.whyClosed ?? '该商品已下架', false);

  const result = await PaySheet.show({ scene: item.scene, id: item.id, price: offer.price, ...terms });
  if (!isSameUser()) return result?.code === 'open' ? null : false;
  if (!result) return item.tellsClosing ? tell('购买失败', false) : false;
  if (result.code === 'failed') return tell('购买失败', false);
  if (result.code !== 'coins') return confirmPayment(item, offer, result.code === 'paid');

  // The order in coins names no price, and the sheet may have been open for long.
  const now = await waitFor(signal, '加载失败，请检查网络', () => item.getOffer());
  if (now instanceof Failure || !isSameUser()) return false;
  if (now.price === offer.price && !now.owned) return orderWithCoins(item, now, result.coupon);
  if (!now.owned) ToastUtils.show('价格已更新，请重新确认');
  return sell(item);
}

/** Asks for all that the pay sheet shows, so that it opens complete. */
async function prepare(item: Item) {
  const profile = User.fetchUserInfo({ fetchFocus: false });
  const offer = await item.getOffer();
  if (offer instanceof Failure) return offer;
  const coupons = await CouponApi.use1Coupons(offer.price ?? 0, item.scene, { otherId: item.couponsOf });
  await profile;
  // Only a profile tells the balance. To take an unknown one for nothing would ask for money in its place.
  if (!User.userInfo) return new Failure();
  return { offer, coupons: coupons instanceof Failure ? [] : coupons, gold: User.userInfo.qiuGold ?? 0 };
}

function tell(text: string, bought: boolean) {
  ToastUtils.show(text);
  return bought;
}
