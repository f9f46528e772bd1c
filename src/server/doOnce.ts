import { explain, Failure } from '../core/Failure';
import { offline, overlay, ToastUtils } from '../core/ToastUtils';
import { rememberUser } from './rememberUser';
import { type Sending, sendOnce } from './sendOnce';

interface Action extends Sending {
  /** Such as 领取, for what the user is told when it fails. */
  verb: string;
  /** What the user is told of a refusal, if not that the verb has failed. */
  failed?: string;
  /** Tells it from others of its kind, such as what is claimed. */
  what?: string;
  send: () => Promise<true | Failure>;
}

/**
 * Lets the server do something that must not happen twice, and tells whether it has. The user sees that it is under way, and
 * is told of every failure, a refusal in the server's own words.
 */
export async function doOnce({ verb, failed, what, send, ...sending }: Action) {
  const isSameUser = rememberUser();
  const closeLoading = ToastUtils.loading();
  let problem = offline;
  const answer = await sendOnce(JSON.stringify([verb, what]), {
    ...sending,
    async send() {
      const answer = await send();
      if (answer === true) return true;
      const isTold = answer.isHandled || (answer.code !== null && overlay.item?.loading === false);
      problem = isTold ? '' : explain(verb, failed)(answer);
      return answer;
    },
  });
  closeLoading();
  // Whose login has ended meanwhile is asked for it: the connection isn't to blame.
  if (answer instanceof Failure && problem && isSameUser()) ToastUtils.show(problem);
  return answer === true;
}
