import type { How } from '../../core/Load';
import { pageOf, rowsOf } from '../../core/readRows';
import { Rows } from '../../plans/Rows';
import { ask, done } from '../../server/ask';
import { CollectionEntity } from '../collection/CollectionEntity';
import { NewsEntity } from '../NewsEntity';

const video = 3;

const pageSize = 20;

export const ArticleApi = {
  getNews2: (id: number, classId: number | null, how: How) =>
    ask('/info/app-do/news/info', NewsEntity, { id, classId }, { ...how, anyCode: true }),

  /** The best plans for the football match that an article is about. */
  getNewsPlan: (matchId: number, how: How) =>
    ask('/plan/app-plan-match-do/expertTopWithNews', rowsOf(Rows), { matchId, sportsId: 1 }, how),

  /** Keeps an article, post or video with the way back to it. */
  collect(type: number, id: number) {
    const path = type === video ? '/home/videoNews' : '/home/news';
    return ask('/info/info-collect-do/add', done, { href: { id, params: { path, arguments: id } }, type });
  },

  deleteCollect: (id: number) => ask('/info/info-collect-do/deleteByNewsId', done, { id }),

  /** What the user has collected: 1 for articles, 2 for posts, 3 for videos, 0 for all. */
  getMyCollection: (type: number, page: number, how: How) =>
    ask('/info/info-collect-do/list', pageOf(CollectionEntity, pageSize), { data: { type }, page, pageSize }, how),
};
