import { explain, Failure } from './Failure';
import { invalidate, type Load, loads } from './Load';
import { offline, overlay, ToastUtils } from './ToastUtils';
import { atMost } from './wait';

interface Action {
  /** Such as 领取, for what the user is told when it fails. */
  verb: string;
  /** What the user is told of a refusal, if not that the verb has failed. */
  failed?: string;
  /** Tells it from others of its kind: what is claimed, or the text that is sent. */
  what?: string;
  /** What it depends on, and what it changes. Nothing is sent before that is known. */
  state?: readonly Load[];
  /** Whether it can still be done. */
  isOpen?: () => boolean;
  /** Whether it has been done, as the state shows or the server says when it is asked; without it nobody can tell. */
  isDone?: () => boolean | Promise<boolean | Failure>;
  /** Whether it was sent without a reply before the app last started, which only the caller can remember. */
  wasSent?: boolean;
  send: () => Promise<true | Failure>;
}

/** What has been sent without a reply: it may have been done, or may be done yet. */
const unsettled = new Map<string, Action>();

/**
 * Lets the server do something that must not happen twice, and tells whether it has. Without a reply nobody knows: then the
 * next try asks first whether it has been done meanwhile, and sends nothing again before there is an answer. The user is
 * told of every failure, a refusal in the server's own words.
 */
export async function doOnce(action: Action) {
  const closeLoading = ToastUtils.loading();
  const problem = await attempt(action);
  closeLoading();
  if (problem) ToastUtils.show(problem);
  return problem === null;
}

/** Gives null when it is done, and otherwise what there is to say. */
async function attempt(action: Action) {
  const { verb, what, state, isOpen, wasSent, send } = action;
  const key = JSON.stringify([loads.user(), verb, what]);
  const last = unsettled.get(key) ?? (wasSent ? action : undefined);
  if (last) {
    invalidate();
    const isThere = await hasHappened(last);
    if (isThere instanceof Failure) return offline;
    unsettled.delete(key);
    if (isThere) return null;
  }
  if (!(await isKnown(state))) return offline;
  if (isOpen && !isOpen()) return '';

  const sent = await send();
  const isTold = overlay.item?.loading === false;
  invalidate();
  if (sent === true) {
    // The page shows it at once, but what has succeeded waits for no lost reply.
    await atMost(1000, isKnown(state));
    return null;
  }
  if (sent.isHandled) return '';
  // The first of two may have come late, and then only the second is refused.
  if ((sent.code === null || last) && (await hasHappened(action)) === true) return null;
  if (sent.code === null) unsettled.set(key, action);
  else if (isTold) return '';
  return explain(verb, action.failed)(sent);
}

const isKnown = async (state: readonly Load[] = []) =>
  (await Promise.all(state.map(load => load.look()))).every(Boolean);

/** Whether the server has done it; a failure when that doesn't come to light. */
async function hasHappened({ state, isDone }: Action) {
  const known = await isKnown(state);
  const answer = (await isDone?.()) ?? false;
  return answer || known ? answer : new Failure();
}
