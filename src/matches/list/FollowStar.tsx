import { observer } from 'mobx-react-lite';
import { User } from '../../account/User';
import { AssetImage } from '../../kit/AssetImage';
import { fades } from '../../kit/state/fades';
import { onEvent } from '../../platform/analytics';
import type { MatchSport } from '../sports/MatchSport';

interface Props {
  id: number | null;
  sport: MatchSport;
  size: number;
}

/** Follows a match, or follows it no more. It keeps to the left. */
export const FollowStar = observer(({ id, sport, size }: Props) => {
  const { event, starEvents, followed } = sport;
  const isFollowed = User.isFollow(id, followed);
  const toggle = () => {
    onEvent(event, { [event]: isFollowed ? starEvents.unFollow : starEvents.follow });
    void (isFollowed ? User.unFollow(id, followed) : User.follow(id, followed));
  };
  return (
    <button
      type="button"
      aria-label="关注比赛"
      aria-pressed={isFollowed}
      aria-busy={followed.isBusy(id)}
      className={`touch-40 mr-auto shrink-0 ${fades}`}
      onClick={toggle}
    >
      <AssetImage
        name={isFollowed ? 'match_focus.png' : 'match_unfocus.png'}
        tint={isFollowed ? '#e0402d' : '#999999'}
        width={size}
      />
    </button>
  );
});
