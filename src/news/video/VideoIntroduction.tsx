import { HtmlText } from '../../kit/HtmlText';
import { PageTitle } from '../../kit/PageTitle';
import { Publisher } from '../article/Publisher';
import type { NewsEntity } from '../NewsEntity';

const text = 'mt-14 text-15 leading-[1.6] text-sub';

/** What a video is about, and who has published it. */
export const VideoIntroduction = ({ news, simple = false }: { news: NewsEntity; simple?: boolean }) => (
  <article className="bg-white px-16 pt-14 pb-16">
    <PageTitle className="wrap-anywhere font-medium text-18 leading-[1.35]">{news.title}</PageTitle>
    <p className="mt-8 flex gap-12 text-12 text-faint">
      <span>{news.publicTime}</span>
      <span>{news.pv?.trim()}</span>
    </p>
    {!simple && <Publisher news={news} className="mt-14" />}
    {news.isPost ? (
      // What a user has written is no HTML: a link could lead wherever they like.
      <p className={`wrap-anywhere whitespace-pre-wrap ${text}`}>{news.content}</p>
    ) : (
      <HtmlText html={news.content} gap={8} links={!simple} className={text} />
    )}
  </article>
);
