import type { How } from '../core/Load';
import { pageOf, rowsOf, savedRowsOf } from '../core/readRows';
import { ask, done } from '../server/ask';
import { NewsClassEntity } from './home/NewsClassEntity';
import { NewsHotAuthorEntity } from './home/NewsHotAuthorEntity';
import { NewsMatchEntity } from './home/NewsMatchEntity';
import { NewsEntity } from './NewsEntity';

/** What a user can do to an article or post, as the server numbers it. */
export const supports = { like: 2, unlike: 4, report: 5 };

/** How the server numbers the classes of the news among all that have classes. */
const categoryId = 6;

export const NewsApi = {
  /** All classes, or those that the user has chosen. What comes with a refusal doesn't count, as for their leagues. */
  getNewsClasses2: (all: boolean, how: How) =>
    ask('/resource/app-do/classList', savedRowsOf(NewsClassEntity), { all, categoryId }, how),

  updateNewsClasses: (classIds: readonly string[]) =>
    ask('/resource/app-do/classListUpdate', done, { classIds, categoryId }, { quiet: true }),

  getNewsList: (classId: number, page: number, how: How) =>
    ask('/info/app-do/list', pageOf(NewsEntity), { data: { id: classId }, page, pageSize: 20 }, how),

  getNewsMatchs: (how: How) =>
    ask('/match/app-fb-do/hotList', rowsOf(NewsMatchEntity), undefined, { ...how, anyCode: true }),

  getNewsExpertHot: (how: How) => ask('/info/info-collect-do/infoUserTop', rowsOf(NewsHotAuthorEntity), 0, how),

  /** A report names its reason. */
  newsSupport: (newsId: number, type: number, comment: string | null = null) =>
    ask('/info/info-news-comment-do/news/support', done, { newsId, type, comment }),
};
