import { Marks } from '../Marks';
import type { NewsEntity } from '../NewsEntity';
import { ArticleApi } from './ArticleApi';

/** The articles, posts and videos that the user has collected. */
export const collected = new Marks<Pick<NewsEntity, 'id' | 'type' | 'collectId'>>({
  isRecorded: ({ collectId }) => collectId === 1,
  tell: ({ id, type }, collect) => (collect ? ArticleApi.collect(type ?? 1, id!) : ArticleApi.deleteCollect(id!)),
  texts: [
    ['收藏成功', '收藏失败'],
    ['取消收藏成功', '取消收藏失败'],
  ],
});
