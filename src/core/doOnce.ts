import type { Failure } from './Failure';
import { invalidate, type Load } from './Load';
import { overlay, ToastUtils } from './ToastUtils';

interface Action {
  /** Such as 领取, for what the user is told when it fails. */
  verb: string;
  /** What it depends on, and what it changes. */
  state: readonly Load[];
  /** Whether it can still be done. */
  isOpen: () => boolean;
  /** Whether the state shows that it has been done, if it ever does. */
  isDone?: () => boolean;
  send: () => Promise<true | Failure>;
}

/**
 * Lets the server do something that must not happen twice, and tells whether it has. Without a reply only the state can
 * tell: until that has come, nothing is sent again. The user is told of every failure, a refusal in the server's own words.
 */
export async function doOnce(action: Action) {
  const closeLoading = ToastUtils.loading();
  const problem = await attempt(action);
  closeLoading();
  if (problem) ToastUtils.show(problem);
  return problem === null;
}

/** Gives null when it is done, and otherwise what there is to say. */
async function attempt({ verb, state, isOpen, isDone, send }: Action) {
  const know = async () => (await Promise.all(state.map(load => load.look()))).every(Boolean);
  if (!(await know())) return '网络异常，请稍后再试';
  if (!isOpen()) return '';
  const sent = await send();
  const isTold = overlay.item?.loading === false;
  invalidate();
  const isKnown = await know();
  if (sent === true) return null;
  if (sent.isHandled) return '';
  if (isDone?.()) return null;
  if (isTold) return '';
  if (sent.code !== null || (isKnown && isDone)) return `${verb}失败，请稍后再试`;
  return `网络异常，暂时无法确认是否${verb}成功`;
}
