import { Utils } from '../kit/Utils';
import { overlay, ToastUtils } from './ToastUtils';

/**
 * Makes a call that the user waits for, and shows that it is under way. When it gives nothing, a text says so, unless
 * the server has told the user more. Once the signal aborts, nobody waits any more, and it gives null.
 */
export async function waitFor<T>(signal: AbortSignal, failure: string, call: () => Promise<T>) {
  const closeLoading = ToastUtils.loading();
  signal.addEventListener('abort', closeLoading);
  const answer = await Utils.tryOrNullf(call);
  closeLoading();
  if (signal.aborted) return null;
  if (!answer && !overlay.item) ToastUtils.show(failure);
  return answer;
}
