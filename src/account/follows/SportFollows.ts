import { Failure } from '../../core/Failure';
import { invalidate } from '../../core/Load';
import { Loaded } from '../../core/Loaded';
import { userId } from '../../server/LocalStore';
import { Toggles } from '../Toggles';
import { type FollowCalls, leagueCalls, teamCalls } from './followCalls';

/** The leagues of one sport that the user follows, or its teams. */
export class SportFollows {
  readonly #toggles: Toggles<number | null> = new Toggles({ refresh: () => this.list.look() });

  /** As the server lists them, in the user's order. Guests follow nothing. */
  readonly list = new Loaded(
    async how =>
      userId()
        ? this.#toggles.ask(
            () => this.calls.list(how),
            row => row.id,
          )
        : [],
    { personal: true },
  );

  constructor(private readonly calls: FollowCalls) {}

  /** Whether the user follows one. Its record says so as `recorded`; what has none is looked up in the list. */
  isFollowed(id: number | null, recorded?: boolean) {
    return this.#toggles.isOn(id, recorded);
  }

  /** Follows one, and tells how it went. */
  follow = (id: number) => this.#choose(id, true);

  /** The same with one to follow no more. */
  unFollow = (id: number) => this.#choose(id, false);

  /** Puts the list into a new order, and tells whether the server has done so. */
  async sort(ids: readonly number[]) {
    // An empty order could be taken for the end of all follows.
    if (!ids.length || (await this.calls.sort(ids)) instanceof Failure) return false;
    await this.list.reload();
    return true;
  }

  async #choose(id: number, follow: boolean) {
    const outcome = await this.#toggles.choose(id, follow, () => this.calls[follow ? 'follow' : 'unFollow'](id));
    if (outcome === true) invalidate();
    return outcome;
  }
}

function forSports(calls: (sportsId: number) => FollowCalls) {
  const football = new SportFollows(calls(1));
  const basketball = new SportFollows(calls(2));
  return (sportsId: number) => (sportsId === 1 ? football : basketball);
}

/** By the number of the sport: 1 is football, anything else basketball. */
export const leagueFollows = forSports(leagueCalls);
export const teamFollows = forSports(teamCalls);
