import { action } from 'mobx';
import { Failure } from '../core/Failure';
import { invalidate, type Load } from '../core/Load';
import { atMost } from '../core/wait';
import { userId } from './LocalStore';
import { openTries } from './openTries';

interface Row {
  id: string | number | null;
}

export interface Sending {
  /** What it depends on, and what it changes. Nothing is sent before that is known. */
  state?: readonly Load[];
  /** The rows that were there before, if one that looks the same could be taken for it. */
  before?: () => readonly Row[];
  /** Whether it can still be done. */
  isOpen?: () => boolean;
  /** Whether it has been done, as the state shows or the server says when it is asked; without it nobody can tell. */
  isDone?: (isNew: (row: Row) => boolean) => boolean | Promise<boolean | Failure>;
  send: () => Promise<boolean | Failure>;
}

/**
 * Sends something that must not be done twice, by a name that tells it from all else. Without a reply nobody knows whether it
 * has been done: then the next try asks first, and sends nothing again before there is an answer, though the app may have
 * ended in between. Gives true when it is done, false when it can't be or the server says no, and else the failure.
 */
export async function sendOnce(name: string, sending: Sending): Promise<boolean | Failure> {
  const { state, before, isOpen, send } = sending;
  const id = `${userId()} ${name}`;
  const last = openTries.find(id);
  if (last) {
    outdate(state);
    const isThere = await hasHappened(sending, last);
    if (isThere === true) openTries.set(id, null);
    if (isThere) return isThere;
  }
  if (!(await isKnown(state))) return new Failure();
  if (isOpen && !isOpen()) return false;

  // The last try may yet be carried out: what counts is whatever is new since that one.
  const known = last ?? (before?.() ?? []).map(idOf);
  openTries.set(id, known);
  const answer = await send();
  const isLost = answer instanceof Failure && answer.code === null;
  if (!isLost) openTries.set(id, null);
  outdate(state);
  if (answer === true) {
    // The page shows it at once, but what has succeeded waits for no lost reply.
    await atMost(1000, isKnown(state));
    return true;
  }
  if (answer instanceof Failure && answer.isHandled) return answer;
  // The first of two may have come late, and then only the second is refused.
  if (!(isLost || last) || (await hasHappened(sending, known)) !== true) return answer;
  openTries.set(id, null);
  return true;
}

const idOf = ({ id }: Row) => String(id);

/** What tells of the user may have changed, and so may the state, whosever it is. Each load is asked for once for both. */
const outdate = action((state: readonly Load[] = []) => {
  invalidate();
  for (const load of state) load.outdate();
});

const isKnown = async (state: readonly Load[] = []) =>
  (await Promise.all(state.map(load => load.look()))).every(Boolean);

/** Whether the server has done it; a failure when that doesn't come to light. */
async function hasHappened({ state, isDone }: Sending, known: readonly string[]) {
  const isAllThere = await isKnown(state);
  const answer = (await isDone?.(row => !known.includes(idOf(row)))) ?? false;
  return answer || isAllThere ? answer : new Failure();
}
