import { Failure } from '../core/Failure';
import { pages } from '../core/pages';
import { ToastUtils } from '../core/ToastUtils';
import { wait } from '../core/wait';
import { ConfirmDialog } from '../kit/dialog/ConfirmDialog';
import type { Bought, Item, Offer } from './Item';
import type { UsableCouponEntity } from './UsableCouponEntity';
import { confirmOrder } from './unsettled';

/** The server's code for too few coins. */
const tooFew = 1002;

/** Places the order that takes the coins, and tells the user how it went. */
export async function orderWithCoins(item: Item, offer: Offer, coupon: UsableCouponEntity | null): Promise<Bought> {
  const answer = await item.order(coupon, offer.price!);
  // It is never sent again: it may have been carried out.
  if (answer instanceof Failure && answer.code === null) return confirmOrder(item, offer);

  void item.getOffer();
  if (answer === true) {
    await wait(500);
    ToastUtils.show(`${item.verb}成功`);
    return true;
  }
  if (answer.code === tooFew) {
    await wait(500);
    if (await ConfirmDialog.alert('余额不足，是否前往充值')) void pages.push('/my/recharge');
  } else ToastUtils.show(answer.message || `${item.verb}失败，请重试`);
  return false;
}
