import type { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { rowsOf } from '../../core/readRows';
import { ask, done } from '../../server/ask';
import { userId } from '../../server/LocalStore';
import { FocusTeamEntity, type Followed, FollowedLeagueEntity } from './FollowedEntity';

/** The calls about what a user follows of one kind and sport. A list that comes with a refusal may lack some, or all. */
export interface FollowCalls {
  list: (how: How) => Promise<readonly Followed[] | Failure>;
  follow: (id: number) => Promise<true | Failure>;
  unFollow: (id: number) => Promise<true | Failure>;
  /** Puts all that is followed into an order. */
  sort: (ids: readonly number[]) => Promise<true | Failure>;
}

/** For sports, 1 is football and 2 basketball. */
export const leagueCalls = (sportsId: number): FollowCalls => ({
  list: how => ask('/user/usr-league-focus-do/my', rowsOf(FollowedLeagueEntity), { id: sportsId }, how),
  follow: leagueId => ask('/user/usr-league-focus-do/bind', done, { leagueId, sportsId }),
  unFollow: leagueId => ask('/user/usr-league-focus-do/unbind', done, { leagueId, sportsId }),
  sort: ids => ask('/user/usr-league-focus-do/updateFocusForUserId', done, { ids, sportsId }),
});

export function teamCalls(sportsId: number): FollowCalls {
  const path = '/user/usr-team-focus-do';
  const update = (addOrDel: number, list: readonly number[]) =>
    ask(`${path}/teamFocusUpdate`, done, { addOrDel, list, sportsId, userId: userId() || null });
  return {
    list: how => ask(`${path}/myTeamFocusList`, rowsOf(FocusTeamEntity), { id: sportsId }, how),
    follow: id => update(1, [id]),
    unFollow: id => update(2, [id]),
    sort: ids => update(3, ids),
  };
}
