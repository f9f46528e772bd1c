import { type CSSProperties, type ReactNode, useEffect, useRef, useState } from 'react';
import { AppBar } from '../../kit/AppBar';
import { RefreshList } from '../../kit/list/RefreshList';
import { Scroller } from '../../kit/Scroller';
import { BannerCarousel } from '../banner/BannerCarousel';
import { swipeThrough } from '../banner/swipeThrough';
import type { Resources } from '../resourceList';

interface Props {
  title: string;
  actions?: ReactNode;
  banners: Resources;
  /** Their width by their height. */
  aspectRatio?: number;
  /**
   * How high the banners show above the content: in pixels, or as a part of var(--page-width). Above a `head` they
   * count from the top of the screen, else from below the bar.
   */
  bannerHeight: number | string;
  /** Over which way the content's ground covers them; by default that height. */
  fadeHeight?: number;
  /** Takes a tap on the banners, with the place of the one on show. */
  onBanner: (index: number) => void;
  /** Stays under the banners. Without it, the content slides over them. */
  head?: ReactNode;
  /** Without it, the content can't be pulled. */
  onRefresh?: () => Promise<unknown>;
  children: ReactNode;
}

/** A page under banners, which fade as its content scrolls. */
export function FadingBannerScaffold(props: Props) {
  const { title, actions, banners, aspectRatio = 375 / 260, bannerHeight, fadeHeight, onBanner } = props;
  const { head, onRefresh, children } = props;
  const page = useRef<HTMLDivElement>(null);
  const band = useRef<HTMLButtonElement>(null);
  const carousel = useRef<HTMLDivElement>(null);
  const [shown, setShown] = useState(0);
  const hasBanners = banners.length > 0;
  const fade = (scrollTop: number) => {
    const way = fadeHeight ?? band.current!.offsetHeight;
    page.current!.style.setProperty('--covered', String(Math.min(1, Math.max(0, scrollTop / way))));
  };
  // The bar is white on the banners, and dark on their cover.
  const ink = hasBanners ? 'hsl(0 0% calc(100% - 80% * var(--covered, 0)))' : 'black';
  useEffect(() => {
    if (!hasBanners) return;
    const listening = new AbortController();
    swipeThrough(band.current!, carousel.current!.querySelector('[data-carousel]')!, listening.signal);
    return () => listening.abort();
  }, [hasBanners]);

  /** Lets the banners be seen, and takes their taps and swipes. */
  const bandView = (
    <button
      ref={band}
      type="button"
      aria-label={banners[shown]?.title || '活动'}
      disabled={!hasBanners}
      className="block w-full shrink-0"
      style={{ height: bannerHeight }}
      onClick={() => onBanner(shown)}
    />
  );
  return (
    <div
      ref={page}
      className="relative flex h-full flex-col overflow-clip bg-ground"
      style={{ '--ink': ink } as CSSProperties}
    >
      {hasBanners && (
        <div ref={carousel} inert className="absolute inset-x-0 top-0">
          <BannerCarousel
            carousels={banners}
            aspectRatio={aspectRatio}
            radius={0}
            indicatorBottom={20}
            onIndex={setShown}
          />
        </div>
      )}
      <div className="absolute inset-x-0 top-[env(safe-area-inset-top)] bottom-0 bg-ground opacity-[var(--covered,0)]" />
      <AppBar
        title={title}
        actions={actions}
        leadingColor="var(--ink)"
        // Its own colour is that of the status bar's icons, under which the banners stay.
        className={`${head ? 'absolute inset-x-0 top-0 z-1' : 'relative'} bg-transparent ${hasBanners ? 'text-white' : ''} *:text-[color:var(--ink)]`}
      />
      {head && (
        <div className="relative shrink-0">
          {bandView}
          {head}
        </div>
      )}
      <div className="relative flex min-h-0 flex-1 flex-col">
        {onRefresh ? (
          <RefreshList above={!head && bandView} onRefresh={onRefresh} onScroll={fade}>
            {children}
          </RefreshList>
        ) : (
          <Scroller className="flex flex-col" onScroll={event => fade(event.currentTarget.scrollTop)}>
            {!head && bandView}
            {children}
          </Scroller>
        )}
      </div>
    </div>
  );
}
