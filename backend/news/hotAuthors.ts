import type { Call } from '../world/Call.ts';
import { latestNews, type News } from './News.ts';
import { newsTypes } from './Publication.ts';

const most = 10;
/** Who writes more than so much in two days is hot. */
const busy = 3;

/** Those who have written the most lately. */
export function hotAuthors(call: Call) {
  const counts = new Map<News['publisher'], number>();
  for (const news of latestNews(call)) {
    if ('match' in news && news.type !== newsTypes.post) {
      counts.set(news.publisher, (counts.get(news.publisher) ?? 0) + 1);
    }
  }
  return [...counts]
    .sort(([a, one], [b, other]) => other - one || a.number - b.number)
    .slice(0, most)
    .map(([{ userId, name, logo, introduction }, count]) => ({
      id: userId,
      info: introduction,
      infoHot: count > busy ? 1 : 0,
      logo,
      name,
    }));
}
