import { pages } from '../core/pages';
import { onEvent } from '../platform/analytics';
import { NewsCard } from './NewsCard';
import type { NewsEntity } from './NewsEntity';
import { openNews } from './openNews';

interface Props {
  news: NewsEntity;
  /** The news class through which it is opened. */
  classId?: number | null;
  /** Shows when it was published, and whether it is pinned. */
  showTime?: boolean;
  /** The layout, when it is another one than the record's own. */
  imgStyle?: number;
  /** Whether it is an expert's article for subscribers. */
  isSubscribe?: boolean;
}

/** An article or video in a list, which opens its page. */
export function NewsCell({ news, classId = null, showTime = false, imgStyle, isSubscribe = false }: Props) {
  function open() {
    if (isSubscribe) return void pages.push('/pick/subscribe/article', { args: news.id });
    onEvent('zxxq', { zxxq: 0 });
    openNews(news, classId);
  }
  return <NewsCard news={news} imgStyle={imgStyle ?? news.imgStyle ?? 1} showTime={showTime} onTap={open} />;
}

/** The same for users who have only the news. */
export const SimpleNewsCell = ({ news, classId = null }: Pick<Props, 'news' | 'classId'>) => (
  <NewsCard news={news} imgStyle={news.imgStyle ?? 1} showTime onTap={() => openNews(news, classId, true)} />
);
