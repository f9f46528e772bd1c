import { observer } from 'mobx-react-lite';
import { User } from '../../account/User';
import { ToastUtils } from '../../core/ToastUtils';
import { AssetImage } from '../../kit/AssetImage';
import { useLoad } from '../../kit/list/useLoad';
import { fades } from '../../kit/state/fades';
import { onEvent } from '../../platform/analytics';
import type { MatchDetailController } from './MatchDetailController';

/** Follows the match, or follows it no more. */
export const DetailStar = observer(({ match: { id, sport } }: { match: MatchDetailController }) => {
  const { followed, starEvents } = sport;
  useLoad(followed.list);
  const isFollowed = User.isFollow(id, followed);

  function toggle() {
    onEvent('bsxq', { bsxq: isFollowed ? starEvents.unFollow : starEvents.follow });
    // Also after a login that it has asked for.
    void User.needLogin(async () => {
      const done = await (isFollowed ? User.unFollow(id, followed) : User.follow(id, followed));
      if (done === true) ToastUtils.showDismiss(isFollowed ? '取消关注成功' : '关注成功');
    });
  }

  return (
    <button
      type="button"
      aria-label="关注比赛"
      aria-pressed={isFollowed}
      aria-busy={followed.isBusy(id)}
      className={`touch-40 pr-16 ${fades}`}
      onClick={toggle}
    >
      <AssetImage name={isFollowed ? 'collection_red.png' : 'collection.png'} width={24} height={24} />
    </button>
  );
});
