import { observer } from 'mobx-react-lite';
import { AssetImage } from '../kit/AssetImage';
import { Block } from '../kit/Block';
import { KeywordText } from '../kit/KeywordText';
import { NetworkImage } from '../kit/NetworkImage';
import type { NewsEntity } from './NewsEntity';
import { NewsReadStore } from './NewsReadStore';
import { PinnedTag } from './PinnedTag';

interface Props {
  news: NewsEntity;
  /** 1 for text alone, 2 for a small picture beside it, anything else for a large one. */
  imgStyle: number;
  /** Shows when it was published, and whether it is pinned. */
  showTime: boolean;
  onTap: () => void;
}

const video = 3;

/** An article or video in a list. */
export const NewsCard = observer(({ news, imgStyle, ...props }: Props) => (
  <Block className="mx-8 mb-8 p-12" onTap={props.onTap}>
    {imgStyle === 2 ? (
      <div className="flex h-71 gap-12">
        <div className="flex min-w-0 flex-1 flex-col justify-between">
          <Title news={news} {...props} />
          <Info news={news} {...props} />
        </div>
        <NetworkImage src={news.imgs} className="h-71 w-114 rounded-4 bg-transparent" />
      </div>
    ) : (
      <>
        <Title news={news} {...props} />
        {imgStyle !== 1 && (
          <div className="relative mt-8 mb-10">
            <NetworkImage src={news.imgs} className="aspect-343/146 w-full rounded-10 bg-transparent" />
            {news.type === video && (
              <AssetImage name="home_video_play.png" width={50} className="-translate-1/2 absolute top-1/2 left-1/2" />
            )}
          </div>
        )}
        <Info news={news} {...props} className={imgStyle === 1 ? 'mt-8' : ''} />
      </>
    )}
  </Block>
));

type PartProps = Pick<Props, 'news' | 'showTime'> & { className?: string };

/** Grey once it has been read. */
const Title = observer(({ news, showTime }: PartProps) => (
  <h2
    className={`wrap-anywhere line-clamp-2 text-17 leading-[1.3] ${news.isRead === 1 || NewsReadStore.hasReadedNews(String(news.id)) ? 'text-faint' : ''}`}
  >
    {showTime && (news.top ?? 0) > 0 && <PinnedTag />}
    <KeywordText text={news.title} />
  </h2>
));

/** On narrow phones the publisher makes room first. */
const Info = ({ news: { publicerName, publicTime, pv }, showTime, className = '' }: PartProps) => (
  <p className={`flex gap-8 whitespace-nowrap text-11 text-faint ${className}`}>
    {publicerName && <span className="min-w-0 truncate">{publicerName.trim()}</span>}
    {showTime && <span className="shrink-0">{publicTime?.trim()}</span>}
    <span className="ml-auto max-w-full shrink-0 truncate">{pv?.trim()}</span>
  </p>
);
