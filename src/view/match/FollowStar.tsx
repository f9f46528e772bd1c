import { observer } from 'mobx-react-lite';
import { User } from '../../controller/service/User';
import { Utils } from '../../utils/Utils';
import { AssetImage } from '../../widgets/AssetImage';

/** Follows a match, or follows it no more. */
export const FollowStar = observer(({ id }: { id: number | null }) => {
  const followed = User.isFollow(id);
  const toggle = () => {
    Utils.onEvent('bspdzq', { bspdzq: followed ? '7' : '9' });
    void (followed ? User.unFollow(id) : User.follow(id));
  };
  return (
    <button type="button" aria-label="关注" aria-pressed={followed} className="touch-40 shrink-0" onClick={toggle}>
      <AssetImage
        name={followed ? 'match_focus.png' : 'match_unfocus.png'}
        tint={followed ? '#e0402d' : '#999999'}
        width={16}
      />
    </button>
  );
});
