import { Failure } from './Failure';
import { loads } from './Load';
import { log } from './log';
import { overlay, ToastUtils } from './ToastUtils';
import { untilAbort } from './wait';

/**
 * Makes a call that the user waits for, and shows that it is under way. When it fails, a text says so, unless the server
 * has told the user more, or the app asks for what was missing; it may depend on the failure, and be none. Once the signal
 * aborts, nobody waits any more, and that counts as a failure.
 */
export async function waitFor<T>(
  signal: AbortSignal,
  text: string | ((failure: Failure) => string | null),
  call: () => Promise<T | Failure>,
) {
  const user = loads.user();
  const closeLoading = ToastUtils.loading();
  const answer = await untilAbort(signal, call()).catch(error => {
    log('wait', error);
    return new Failure();
  });
  closeLoading();
  if (signal.aborted) return new Failure();
  // Whose login has ended meanwhile is asked for it, however the call tells.
  const isTold = overlay.item || loads.user() !== user;
  if (answer instanceof Failure && !answer.isHandled && !isTold) {
    const told = typeof text === 'string' ? text : text(answer);
    if (told) ToastUtils.show(told);
  }
  return answer as T | Failure;
}
