import { type Failure, unconfirmed } from '../core/Failure';
import { ToastUtils } from '../core/ToastUtils';
import { OptionSheet } from '../kit/sheet/OptionSheet';

const reasons = ['淫秽色情', '营销广告', '网络暴力', '违法信息', '虚假谣言'];

/** Lets the user say what is wrong with something that others have written, and tells the server. */
export async function report(tell: (reason: string) => Promise<true | Failure>) {
  const reason = reasons[(await OptionSheet.show(reasons)) ?? -1];
  if (!reason) return;
  const answer = await ToastUtils.tellFailure('举报失败，请稍后再试', () => tell(reason), unconfirmed('举报'));
  if (answer === true) ToastUtils.show('举报成功');
}
