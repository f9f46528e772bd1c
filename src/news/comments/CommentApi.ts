import type { How } from '../../core/Load';
import { pageOf } from '../../core/readRows';
import { optional, type Reader } from '../../core/record';
import { ask, done } from '../../server/ask';
import { CommentEntity } from './CommentEntity';

/** What a user can do to a comment, as the server numbers it. */
export const commentSupports = { like: 1, report: 2, unlike: 3 };

const commentOn =
  (newsId: number): Reader<CommentEntity> =>
  json =>
    Object.assign(new CommentEntity(json), { newsId });

const pageSize = 20;

interface Thread {
  /** The comment whose replies are asked for. */
  originId: number | null;
  /** The order of the others: 1 by heat, 2 by time. */
  type: number | null;
}

export const CommentApi = {
  commentList: (newsId: number, page: number, thread: Thread, how: How) =>
    ask(
      '/info/info-news-comment-do/list',
      pageOf(commentOn(newsId), pageSize),
      { data: { newsId, ...thread }, page, pageSize },
      how,
    ),

  /** A reply names the comment that it answers, and the one that began the thread. Some servers give nothing back. */
  add: (newsId: number, comment: string, fromId: number | null, originId: number | null) =>
    ask(
      '/info/info-news-comment-do/add',
      optional(commentOn(newsId)),
      { comment, newsId, fromId, originId },
      { quiet: false },
    ),

  delete: (id: number) => ask('/info/info-news-comment-do/delete', done, { id }),

  /** A report names its reason. */
  support: ({ id, newsId }: Pick<CommentEntity, 'id' | 'newsId'>, type: number, comment: string | null = null) =>
    ask('/info/info-news-comment-do/support', done, { id, newsId, comment, type }),
};
