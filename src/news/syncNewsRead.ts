import { ask, done } from '../server/ask';
import { NewsReadStore } from './NewsReadStore';

/** Tells the server what the user has read since the app started. Nobody waits for it. */
export function syncNewsRead() {
  const idList = NewsReadStore.readedNews();
  if (idList.length) void ask('/info/info-news-comment-do/news/read', done, { idList }, { quiet: true });
}
