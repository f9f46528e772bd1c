import { observable, runInAction } from 'mobx';
import { Failure } from '../../core/Failure';
import { type How, invalidate } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { userId } from '../../server/LocalStore';
import { type FollowCalls, leagueCalls, teamCalls } from './followCalls';

/** The leagues of one sport that the user follows, or its teams. */
export class SportFollows {
  /** As the server lists them, in the user's order. Guests follow nothing. */
  readonly list = new Loaded(how => (userId() ? this.#fetch(how) : Promise.resolve([])), { personal: true });

  /** What users have chosen since the app started. Records on the pages may be older. */
  readonly #choices = observable.map<string, boolean>();
  /** How many of their choices the server has followed. */
  #changes = 0;

  constructor(private readonly calls: FollowCalls) {}

  /** Whether the user follows one. Its record says so as `recorded`; what has none is looked up in the list. */
  isFollowed(id: number | null, recorded?: boolean) {
    return this.#choices.get(keyOf(id)) ?? recorded ?? this.list.value?.some(row => row.id === id) ?? false;
  }

  /** Whether the server has done so. */
  follow = (id: number) => this.#choose(id, true);

  /** The same with one to follow no more. */
  unFollow = (id: number) => this.#choose(id, false);

  /** Puts the list into a new order. Whether the server has done so. */
  async sort(ids: readonly number[]) {
    // An empty order could be taken for the end of all follows.
    if (!ids.length || (await this.calls.sort(ids)) instanceof Failure) return false;
    await this.list.reload();
    return true;
  }

  async #choose(id: number, follow: boolean) {
    const key = keyOf(id);
    const answer = await (follow ? this.calls.follow(id) : this.calls.unFollow(id));
    if (answer instanceof Failure) return false;
    this.#changes++;
    runInAction(() => this.#choices.set(key, follow));
    invalidate();
    return true;
  }

  async #fetch(how: How) {
    const changes = this.#changes;
    const user = userId();
    const list = await this.calls.list(how);
    // A list that was asked for after the last choice knows better: the user may have another device.
    if (!(list instanceof Failure) && changes === this.#changes) {
      const ids = new Set(list.map(row => keyOf(row.id, user)));
      runInAction(() => {
        for (const key of this.#choices.keys()) if (key.startsWith(`${user} `)) this.#choices.set(key, ids.has(key));
      });
    }
    return list;
  }
}

const keyOf = (id: number | null, user = userId()) => `${user} ${id}`;

function forSports(calls: (sportsId: number) => FollowCalls) {
  const football = new SportFollows(calls(1));
  const basketball = new SportFollows(calls(2));
  return (sportsId: number) => (sportsId === 1 ? football : basketball);
}

/** By the number of the sport: 1 is football, anything else basketball. */
export const leagueFollows = forSports(leagueCalls);
export const teamFollows = forSports(teamCalls);
