import { type ReactNode, useRef, useState } from 'react';
import { AppBar } from '../../kit/AppBar';
import { RefreshList } from '../../kit/list/RefreshList';
import { BannerCarousel } from '../../resources/banner/BannerCarousel';
import type { Resources } from '../../resources/resourceList';

interface Props {
  title: string;
  banners: Resources;
  /** How high the banners show above the content. */
  bannerHeight: number;
  /** Over which way the content's ground covers them. */
  fadeHeight: number;
  /** Takes a tap on the banners, with the place of the one on show. */
  onBanner: (index: number) => void;
  onRefresh: () => Promise<unknown>;
  /** What is pulled over the banners. */
  children: ReactNode;
}

/** A page for members: its list slides over banners, which fade behind it. */
export function MemberScaffold({ title, banners, bannerHeight, fadeHeight, onBanner, onRefresh, children }: Props) {
  const page = useRef<HTMLDivElement>(null);
  const [shown, setShown] = useState(0);
  const fade = (scrollTop: number) => {
    page.current!.style.setProperty('--covered', String(Math.min(1, Math.max(0, scrollTop / fadeHeight))));
  };
  // The bar is white on the banners, and dark on their cover.
  const ink = banners.length ? 'color-mix(in srgb, var(--color-ink) calc(var(--covered, 0) * 100%), white)' : 'black';
  return (
    <div ref={page} className="relative flex h-full flex-col overflow-clip bg-ground">
      {banners.length > 0 && (
        // The list lies over them and takes their taps.
        <div inert className="absolute inset-x-0 top-0">
          <BannerCarousel
            carousels={banners}
            aspectRatio={375 / 260}
            radius={0}
            indicatorBottom={20}
            onIndex={setShown}
          />
        </div>
      )}
      <div className="absolute inset-x-0 top-[env(safe-area-inset-top)] bottom-0 bg-ground opacity-[var(--covered,0)]" />
      <AppBar
        title={<span style={{ color: ink }}>{title}</span>}
        leadingColor={ink}
        className="relative bg-transparent"
      />
      <div className="relative min-h-0 flex-1">
        <RefreshList
          above={
            <button
              type="button"
              aria-label={banners[shown]?.title || '活动'}
              disabled={!banners.length}
              className="block w-full shrink-0"
              style={{ height: bannerHeight }}
              onClick={() => onBanner(shown)}
            />
          }
          onRefresh={onRefresh}
          onScroll={fade}
        >
          {children}
        </RefreshList>
      </div>
    </div>
  );
}
