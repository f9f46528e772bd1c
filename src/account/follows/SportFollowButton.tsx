import { useLoad } from '../../kit/list/useLoad';
import { type FollowOptions, FollowToggle } from './FollowToggle';
import type { SportFollows } from './SportFollows';

interface Props extends FollowOptions {
  /** Such as `leagueFollows(1)`. */
  follows: SportFollows;
  id: number;
  /** What its record tells, if it was loaded for this user. One whose records never do is looked up in the user's list. */
  recorded?: boolean;
  /** Runs before a follow is sent. */
  onFollow?: () => void;
}

/** Follows a league or a team, or ends that. */
export function SportFollowButton({ follows, id, recorded, onFollow, ...options }: Props) {
  const isListed = recorded === undefined;
  useLoad(...(isListed ? [follows.list] : []));

  function change(follow: boolean) {
    if (!follow) return follows.unFollow(id);
    onFollow?.();
    return follows.follow(id);
  }
  return (
    <FollowToggle
      {...options}
      isFollowed={() => follows.isFollowed(id, recorded)}
      isKnown={isListed ? () => follows.list.phase === 'ready' : undefined}
      refresh={isListed ? () => follows.list.reload({ quiet: true }) : undefined}
      change={change}
    />
  );
}
