import { invalidate } from '../core/Load';
import { Toggles } from './Toggles';
import { UserApi } from './UserApi';

/** Somebody to follow. Some records know a person as a user, some as an expert, with the same effect. */
export interface Person {
  userId?: string | null | undefined;
  expertId?: string | null | undefined;
}

const toggles = new Toggles<string>();

/** The other id of a person, as far as any page has named both. */
const userIds = new Map<string, string>();
const expertIds = new Map<string, string>();

/** Whom users have chosen by one kind of id, while the other wasn't known. */
const half = { userId: new Set<string>(), expertId: new Set<string>() };

/** By which a person is known here: as a user first. */
function idsOf({ userId, expertId }: Person) {
  if (userId && expertId) {
    userIds.set(expertId, userId);
    expertIds.set(userId, expertId);
  }
  const ids = [userId || userIds.get(expertId ?? ''), expertId || expertIds.get(userId ?? '')];
  return ids.flatMap(id => id || []);
}

async function choose(person: Person, follow: boolean) {
  const [id = '', otherId] = idsOf(person);
  const call = follow ? UserApi.focus : UserApi.unFocus;
  const outcome = await toggles.choose(id, follow, () => call(person.expertId, person));
  if (outcome !== true) return outcome;
  if (!otherId) {
    const [kind, other] = person.userId ? (['userId', 'expertId'] as const) : (['expertId', 'userId'] as const);
    half[kind].add(id);
    // One of these may be the same person: what newer records say of them counts.
    toggles.forget(half[other]);
  }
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
    idsOf(person).reduceRight((recorded, id) => toggles.isOn(id, recorded), !!focus),

  /** Follows a person, and tells how it went. */
  focus: (person: Person) => choose(person, true),

  /** The same with a person to follow no more. */
  unFocus: (person: Person) => choose(person, false),
};
