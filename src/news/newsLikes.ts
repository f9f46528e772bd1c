import { Marks } from './Marks';
import { NewsApi, supports } from './NewsApi';
import type { NewsEntity } from './NewsEntity';

/** The articles, posts and videos that the user likes. */
export const newsLikes = new Marks<Pick<NewsEntity, 'id' | 'isLike'>>({
  isRecorded: ({ isLike }) => isLike === 1,
  tell: ({ id }, like) => NewsApi.newsSupport(id!, like ? supports.like : supports.unlike),
  texts: [
    ['点赞成功', '点赞失败'],
    ['已取消点赞', '取消点赞失败'],
  ],
});
