import { observer } from 'mobx-react-lite';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { Block } from '../../kit/Block';
import { useReload } from '../../kit/list/useReload';
import { NetworkImage } from '../../kit/NetworkImage';
import { onEvent } from '../../platform/analytics';
import { AnnouncementBar } from '../../resources/banner/AnnouncementBar';
import { BannerCarousel } from '../../resources/banner/BannerCarousel';
import { IconEntryRow } from '../../resources/IconEntryRow';
import type { Resources } from '../../resources/resourceList';
import { useResources } from '../../resources/useResources';
import { channelConfig } from '../newsFeed';
import { HotMatchStrip } from './HotMatchStrip';
import type { NewsFeedController } from './NewsFeedController';

/** The channel whose banners report their taps. */
const reporting = 'toutiao';

/** What the server puts above the news of a channel. */
export const FeedHeader = observer(({ feed }: { feed: NewsFeedController }) => {
  const { channelKey, hotMatches } = feed;
  const banners = useResources(channelKey, 'lbt');
  const collections = useResources(channelKey, 'collection');
  const entries = useResources(channelKey, 'menu_item').slice(0, 5);
  useReload(30, hotMatches, () => channelConfig(channelKey)?.hotMatch === true);
  return (
    <div className="flex flex-col gap-8 pt-8 pb-8">
      {banners.length > 0 && (
        <BannerCarousel
          carousels={banners}
          aspectRatio={359 / 120}
          margin={8}
          radius={8}
          showTitle
          {...(channelKey === reporting && { eventId: 'syzx_lbt' })}
        />
      )}
      {feed.notices.isShown && <AnnouncementBar announceKey={channelKey} className="mx-8" />}
      {collections.length > 0 && <Collections items={collections} />}
      {entries.length > 0 && (
        <Block className="mx-8 py-12">
          <IconEntryRow items={entries} />
        </Block>
      )}
      {feed.has('hotMatch') && (
        <div className="h-98">
          <HotMatchStrip matches={hotMatches.value ?? []} />
        </div>
      )}
    </div>
  );
});

/** Collections of news, each of which opens as a page. */
const Collections = ({ items }: { items: Resources }) => (
  // What scrolls cuts off the touch areas and shadows beyond its edge.
  <div className="hide-bar -my-6 flex gap-8 overflow-x-auto px-8 py-6">
    {items.map(({ id, title, imgUrl, content }, i) => (
      <button
        key={id}
        type="button"
        className="touch-40 flex h-28 shrink-0 items-center gap-6 rounded-full bg-white pr-10 pl-4 text-13 shadow-card"
        onClick={() => {
          onEvent('zxhj', { zxhj: String(i) });
          void pages.push('/news/list', { args: content, params: { title: title ?? '' } });
        }}
      >
        <NetworkImage src={imgUrl} className="size-20 rounded-full" />
        {title}
        <AssetImage name="arrow_right.png" width={6} />
      </button>
    ))}
  </div>
);
