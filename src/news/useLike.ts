import { useState } from 'react';
import { User } from '../account/User';
import { oneAtATime } from '../core/oneAtATime';
import { ToastUtils } from '../core/ToastUtils';
import type { NewsEntity } from './NewsEntity';
import { PostLikes } from './PostLikes';

async function toggle(post: NewsEntity) {
  const like = !PostLikes.isLiked(post);
  const [done, failed] = like ? ['点赞成功', '点赞失败'] : ['已取消点赞', '取消点赞失败'];
  if (post.id === null) return;
  const isDone = await User.needLogin(() => ToastUtils.tellFailure(failed, () => PostLikes.change(post, like)));
  if (isDone) ToastUtils.show(done);
}

/** How a post is liked, and what a tap on that does. For observers. */
export function useLike(post: NewsEntity) {
  const [onLike] = useState(() => oneAtATime(toggle));
  return { isLiked: PostLikes.isLiked(post), count: PostLikes.count(post), onLike: () => void onLike(post) };
}
