import type { Call } from '../world/Call.ts';
import { articleFields } from './article.ts';
import { latestNews, type Published } from './News.ts';
import { newsRow } from './newsRow.ts';
import { newsTypes } from './Publication.ts';

/** What the page of an article, post or video gets. */
export function newsInfo(news: Published, call: Call) {
  const row = newsRow(news, call);
  if (!('match' in news)) return { ...row, content: news.content };
  const { league } = news.match.fixture;
  const related = latestNews(call).filter(
    ({ id, type, ...other }) =>
      id !== news.id && type !== newsTypes.post && 'match' in other && other.match.fixture.league === league,
  );
  return {
    ...row,
    ...articleFields(news, String(row.summary), call.world),
    list: related.slice(0, 5).map(other => newsRow(other, call)),
  };
}
