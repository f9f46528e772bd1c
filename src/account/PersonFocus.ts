import { observable, runInAction } from 'mobx';
import { Failure } from '../core/Failure';
import { invalidate } from '../core/Load';
import { LocalStore } from '../server/LocalStore';
import { UserApi } from './UserApi';

/** Somebody to follow. Some records know a person as a user, some as an expert, with the same effect. */
export interface Person {
  userId?: string | null | undefined;
  expertId?: string | null | undefined;
}

interface Wish {
  follow: boolean;
  /** The id that named the person, while the other one isn't known. */
  by: keyof Person | null;
}

/** What the user has chosen since the app started. Records on the pages may be older. */
const choices = observable.map<string, Wish>();

/** The other id of a person, as far as any page has named both. */
const otherIds = new Map<string, string>();

function keys({ userId, expertId }: Person) {
  if (userId && expertId) otherIds.set(userId, expertId).set(expertId, userId);
  return [userId, expertId]
    .flatMap(id => (id ? [id, otherIds.get(id) ?? id] : []))
    .map(id => `${LocalStore.loginAuth?.userId} ${id}`);
}

async function choose(person: Person, follow: boolean) {
  const chosen = keys(person);
  const call = follow ? UserApi.focus : UserApi.unFocus;
  if ((await call(person.expertId, person)) instanceof Failure) return false;
  const by = new Set(chosen).size > 1 ? null : person.userId ? 'userId' : 'expertId';
  runInAction(() => {
    // Somebody chosen by the other kind of id may be the same person: what newer records say of them counts.
    for (const [key, choice] of choices) if (by && choice.by && choice.by !== by) choices.delete(key);
    for (const key of chosen) choices.set(key, { follow, by });
  });
  if (follow) PersonFocus.followCount++;
  invalidate();
  return true;
}

/** The people whom the user follows. */
export const PersonFocus = {
  /** How many the user has followed since the app started. */
  followCount: 0,

  /** Whether the user follows a person whose record says `focus`: 0 for no. */
  isFocus: (person: Person, focus: number | null | undefined) =>
    keys(person)
      .map(key => choices.get(key)?.follow)
      .find(choice => choice !== undefined) ?? !!focus,

  /** Whether the server has done so. */
  focus: (person: Person) => choose(person, true),

  /** The same with a person to follow no more. */
  unFocus: (person: Person) => choose(person, false),
};
