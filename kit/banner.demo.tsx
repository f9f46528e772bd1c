/*
 * Samples of the banners, the announcement and the ad for the page of shared views. The carousel
 * gets resources made up here, so it shows without a server. The ad is wrapped in `observer`, so
 * that closing it swaps the sample for a line of text as soon as `closedAds` changes.
 */
import { observer } from 'mobx-react-lite';
import { AdBanner } from '../src/resources/banner/AdBanner';
import { AnnouncementBar } from '../src/resources/banner/AnnouncementBar';
import { closedAds, mayShowAd } from '../src/resources/banner/adSlots';
import { BannerCarousel } from '../src/resources/banner/BannerCarousel';
import { ResourceEntity } from '../src/resources/ResourceEntity';
import { RequestCipher } from '../src/server/RequestCipher';
import type { Samples } from './KitPage';

// The page imports its samples eagerly, so this await holds all of them back until the cipher is
// ready for the first request.
await RequestCipher.init();

/**
 * Encoding is needed for the `#` in the colour, which would otherwise end the data address.
 */
const picture = (hue: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="359" height="120"><rect width="359" height="120" fill="hsl(${hue} 60% 55%)"/><circle cx="280" cy="30" r="70" fill="#fff3"/></svg>`,
  )}`;

/**
 * A usual title, an empty one and one too long for a single line.
 */
const titles = [
  '欧冠淘汰赛抽签出炉',
  '',
  '德比大战前瞻：两队近十次交锋场均三球，中场绞杀与边路速度将决定比赛走向，谁能笑到最后',
];
/**
 * The index gives hues 0, 120 and 240, so the slides are easy to tell apart.
 */
const banners = titles.map((title, i) => new ResourceEntity({ id: i, title, imgUrl: picture(i * 120) }));

export default {
  BannerCarousel: () => <BannerCarousel carousels={banners} aspectRatio={359 / 120} margin={8} radius={8} showTitle />,

  'BannerCarousel, one without a picture': () => (
    <BannerCarousel carousels={[new ResourceEntity({ title: '没有图片' })]} aspectRatio={359 / 72} margin={8} />
  ),

  AnnouncementBar: () => <AnnouncementBar announceKey="/pick/ai/radar" className="mx-8" />,

  AdBanner: observer(() =>
    mayShowAd(closedAds.matchZqAds, 0) ? (
      <AdBanner pageKey="match_zq_全部" className="mx-8" slotIndex={0} eventId="ggw_bs" />
    ) : (
      <p className="px-16">closed for a day</p>
    ),
  ),
} satisfies Samples;
