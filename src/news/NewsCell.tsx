import type { RouteName } from '../core/PageStack';
import { pages } from '../core/pages';
import { onEvent } from '../platform/analytics';
import { NewsCard } from './NewsCard';
import type { NewsEntity } from './NewsEntity';

const videoNews = 4;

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
    openNews(news, classId, ['/home/videoNews', '/home/news']);
  }
  return <NewsCard news={news} imgStyle={imgStyle ?? news.imgStyle ?? 1} showTime={showTime} onTap={open} />;
}

/** The same for users who have only the news. */
export const SimpleNewsCell = ({ news, classId = null }: Pick<Props, 'news' | 'classId'>) => (
  <NewsCard
    news={news}
    imgStyle={news.imgStyle ?? 1}
    showTime
    onTap={() => openNews(news, classId, ['/zixun/video', '/zixun/detial'])}
  />
);

function openNews(
  { id, imgStyle }: NewsEntity,
  classId: number | null,
  [video, article]: readonly [RouteName, RouteName],
) {
  const isVideo = imgStyle === videoNews;
  // One may open over another, but not twice.
  const again = pages.top?.args !== id;
  void pages.push(isVideo ? video : article, { args: id, params: { classId: String(classId) }, again });
}
