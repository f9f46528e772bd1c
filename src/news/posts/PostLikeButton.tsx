import { observer } from 'mobx-react-lite';
import { AssetImage } from '../../kit/AssetImage';
import type { NewsEntity } from '../NewsEntity';
import { useLike } from '../useLike';

/** Stands under a post on its own page. */
export const PostLikeButton = observer(({ post }: { post: NewsEntity }) => {
  const { isLiked, count, onLike } = useLike(post);
  return (
    <button
      type="button"
      aria-label={`点赞${count}`}
      aria-pressed={isLiked}
      className={`mx-auto my-30 flex size-68 flex-col items-center justify-center gap-2 rounded-full border border-brand text-12 ${isLiked ? 'bg-brand text-white' : 'bg-white text-brand'}`}
      onClick={onLike}
    >
      <AssetImage name={isLiked ? 'zan_big1.png' : 'zan_big.png'} width={28} />
      {count}
    </button>
  );
});
