import { Marks } from '../Marks';
import { CommentApi, commentSupports } from './CommentApi';
import type { CommentEntity } from './CommentEntity';

/** The comments that the user likes. */
export const commentLikes = new Marks<Pick<CommentEntity, 'id' | 'newsId' | 'isLike'>>({
  isRecorded: ({ isLike }) => !!isLike,
  tell: (comment, like) => CommentApi.support(comment, like ? commentSupports.like : commentSupports.unlike),
  texts: [
    ['点赞成功', '点赞失败'],
    ['已取消点赞', '取消点赞失败'],
  ],
});
