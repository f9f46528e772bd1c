import { type Failure, unconfirmed } from '../core/Failure';
import { invalidate } from '../core/Load';
import { ToastUtils } from '../core/ToastUtils';
import { atMost } from '../core/wait';
import { ConfirmDialog } from '../kit/dialog/ConfirmDialog';
import { userId } from '../server/LocalStore';
import { rememberUser } from '../server/rememberUser';

interface Text {
  /** Such as 评论, for what the user is told when it fails. */
  verb: string;
  /** What the user is told of a refusal, if not that the verb has failed. */
  failed?: string;
  /** Aborts when the user leaves: then they are asked nothing more, but still told how it went. */
  signal: AbortSignal;
  /** Tells it from all else: the words, and where they go. */
  what: string;
  send: () => Promise<true | Failure>;
  /** Whether the user has sent the same words lately, as far as one question tells. */
  isThere: () => Promise<boolean>;
}

const known = '您已发送过相同的内容';

/** What was sent without a reply since the app started: it may have arrived. */
const lost = new Set<string>();

/**
 * Sends what the user has written, and tells of every failure. It is one call that waits for no other. Only when its reply
 * got lost does the next try look for the same words, and asks before they are sent twice. Tells whether they have been sent.
 */
export async function sendText({ verb, failed = `${verb}失败，请稍后再试`, what, signal, send, isThere }: Text) {
  const id = JSON.stringify([userId(), verb, what]);
  if (lost.has(id) && !(await maySendTwice(isThere, signal))) return false;
  // Whoever has left waits no longer.
  const closeLoading = signal.aborted ? null : ToastUtils.loading();
  const answer = await ToastUtils.tellFailure(failed, send, unconfirmed(verb));
  closeLoading?.();
  if (answer === true) lost.delete(id);
  else if (answer.code === null) lost.add(id);
  invalidate();
  return answer === true;
}

/** When nobody can soon tell whether the words are there, they are sent: better twice than not at all. */
async function maySendTwice(isThere: () => Promise<boolean>, signal: AbortSignal) {
  const isSameUser = rememberUser();
  const closeLoading = ToastUtils.loading();
  const isTwice = await atMost(2000, isThere());
  closeLoading();
  if (!isTwice || !isSameUser()) return isSameUser();
  if (!signal.aborted) return ConfirmDialog.alert(`${known}，确定再发一次吗？`, { signal });
  ToastUtils.show(known);
  return false;
}
