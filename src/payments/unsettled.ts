import { Failure } from '../core/Failure';
import { ToastUtils } from '../core/ToastUtils';
import { wait } from '../core/wait';
import { ConfirmDialog } from '../kit/dialog/ConfirmDialog';
import { userId } from '../server/LocalStore';
import type { Bought, Item, Offer } from './Item';

/** How things stood before an order whose end nobody has told, and whether it may still be carried out. */
interface Unsettled {
  before: Offer;
  isOpen: boolean;
}

/** By user and by what the order opens. */
const unsettled = new Map<string, Unsettled>();

const keyOf = ({ scene, id, opens }: Item) => [userId(), scene, opens ?? id].join(' ');

const isBought = (before: Offer, now: Offer) =>
  (!before.owned && !!now.owned) || (now.endTime ?? '') > (before.endTime ?? '');

/**
 * Before an item is sold again: whether the last order has gone through after all, or the user prefers to wait for it.
 * Gives nothing when it may be sold.
 */
export async function askAboutLast(item: Item, now: Offer): Promise<Bought | undefined> {
  const last = unsettled.get(keyOf(item));
  if (!last) return undefined;
  if (isBought(last.before, now)) {
    ToastUtils.show(`上次支付已确认，${item.verb}成功`);
    return true;
  }
  if (!last.isOpen) return undefined;
  const content = '再次购买可能会重复付款，确定要继续吗？';
  return (await ConfirmDialog.alert('上一笔支付正在确认中', { content, confirmText: '继续购买' })) ? undefined : null;
}

/** An item that has been bought has no open orders any more. */
export const forgetLast = (item: Item) => void unsettled.delete(keyOf(item));

/** Finds out how an order in coins has ended that got no reply. */
export async function confirmOrder(item: Item, before: Offer): Promise<Bought> {
  const bought = await lookFor(item, before);
  if (bought === null) return leaveOpen(item, before);
  ToastUtils.show(item.verb + (bought ? '成功' : '失败，请重试'));
  if (!bought) unsettled.set(keyOf(item), { before, isOpen: false });
  return bought;
}

/** Finds out whether the server has got the money and sold the item for it. */
export async function confirmPayment(item: Item, before: Offer, isPaid: boolean): Promise<Bought> {
  if (!(await lookFor(item, before))) return leaveOpen(item, before);
  ToastUtils.show(isPaid ? '支付成功' : `${item.verb}成功`);
  return true;
}

async function leaveOpen(item: Item, before: Offer) {
  unsettled.set(keyOf(item), { before, isOpen: true });
  await ConfirmDialog.singleBUTTON('支付结果确认中', '结果稍后可在“我的订单”中查看，请勿重复支付。');
  return null;
}

/** Looks a few times whether an item has been bought; null when the server doesn't tell. */
async function lookFor(item: Item, before: Offer): Promise<Bought> {
  const closeLoading = ToastUtils.loading('正在确认支付结果');
  let bought: Bought = null;
  for (const pause of [0, 1000, 2000]) {
    await wait(pause);
    const now = await item.getOffer();
    bought = now instanceof Failure ? null : isBought(before, now);
    if (bought) break;
  }
  closeLoading();
  return bought;
}
