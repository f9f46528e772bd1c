import { User } from '../account/User';
import type { NewsEntity } from './NewsEntity';
import { newsLikes } from './newsLikes';

/** How something published is liked, and what a tap on that does. For observers. */
export const useLike = (news: NewsEntity) => ({
  isLiked: newsLikes.has(news),
  count: newsLikes.count(news, news.likeNum),
  onLike: () => void User.needLogin(() => newsLikes.toggle(news)),
});
