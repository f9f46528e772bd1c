import { ask, done } from '../server/ask';

/** What a user can do to an article or post, as the server numbers it. */
export const supports = { like: 2, unlike: 4, report: 5 };

export const NewsApi = {
  /** A report names its reason. */
  newsSupport: (newsId: number, type: number, comment: string | null = null) =>
    ask('/info/info-news-comment-do/news/support', done, { newsId, type, comment }),
};
