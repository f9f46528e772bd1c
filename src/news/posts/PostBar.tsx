import { observer } from 'mobx-react-lite';
import { AssetImage } from '../../kit/AssetImage';
import { copy } from '../../kit/copy';
import type { NewsEntity } from '../NewsEntity';
import { useLike } from '../useLike';
import { PostReportSheet } from './PostReportSheet';

/** What can be done with a post in a list. */
export const PostBar = observer(({ post }: { post: NewsEntity }) => {
  const { id, h5url, commentNum } = post;
  const { isLiked, count, onLike } = useLike(post);

  async function share() {
    await copy(h5url!, '已复制分享链接');
  }

  return (
    <div className="flex items-center gap-20 py-12 text-13">
      {h5url && (
        <button type="button" className={entry} onClick={() => void share()}>
          <AssetImage name="news_share.png" width={20} />
          <span className="w-40 text-left">分享</span>
        </button>
      )}
      <span className={entry}>
        <AssetImage name="comment.png" width={20} alt={commentNum ? '评论' : ''} />
        <span className="w-40">{commentNum || '评论'}</span>
      </span>
      <button type="button" aria-pressed={isLiked} className={entry} onClick={onLike}>
        <AssetImage name={isLiked ? 'zan_red.png' : 'zan.png'} width={20} alt={count ? '点赞' : ''} />
        <span className={`w-40 text-left ${isLiked ? 'text-brand' : ''}`}>{count || '点赞'}</span>
      </button>
      <button
        type="button"
        aria-label="举报"
        className="touch-40 ml-auto flex size-20 items-end justify-end"
        onClick={() => id !== null && void PostReportSheet.reportPost(id)}
      >
        <AssetImage name="post_close.png" width={10} />
      </button>
    </div>
  );
});

const entry = 'touch-40 flex items-center gap-4';
