import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { AppBar } from '../../kit/AppBar';
import { NestedTabs } from '../../kit/tabs/NestedTabs';
import type { PagerProps } from '../../kit/tabs/Pager';
import { useResources } from '../useResources';
import { cornerColor } from './cornerColor';

interface Props extends Partial<PagerProps> {
  /** A list, or the pages of `bodyTopWidget`'s tabs. Without `needScroll` anything. */
  children: ReactNode;
  /** Names the banner among the server's resources. */
  bannerKey: string;
  title?: ReactNode;
  action?: ReactNode;
  /** Not for a page that has a bar of its own above all this. */
  needAppBar?: boolean;
  /** Whether the banner area folds away as the page scrolls. */
  needScroll?: boolean;
  /**
   * From the top of the screen, in pixels or as a part of var(--page-width). The body reaches 12 into it. With
   * 'auto' it is as high as `aboveWidget`.
   */
  bannerHeight?: number | string;
  /** What changes as the banner area folds: the title and the bar's background appear … */
  titleFade?: boolean;
  backFade?: boolean;
  /** … `aboveWidget` disappears, and the body's round corners straighten. */
  aboveFade?: boolean;
  cornerFade?: boolean;
  /** The bar's background; by default it takes on a colour of the banner. */
  fadeColor?: string;
  backColor?: string;
  /** Lies over the banner. */
  aboveWidget?: ReactNode;
  /** Stays on top of the body. */
  bodyTopWidget?: ReactNode;
  /** Whether the body begins with it, on white. Otherwise it lies on the banner. */
  bodyTopInside?: boolean;
}

/** A page under a banner picture: as it scrolls, the body slides over the banner up to the app bar. */
export const FadingAppBarScaffold = observer(
  ({
    children,
    bannerKey,
    title,
    action,
    needAppBar = true,
    needScroll = false,
    bannerHeight = 214,
    titleFade = false,
    backFade = true,
    aboveFade = false,
    cornerFade = false,
    fadeColor,
    backColor = 'white',
    aboveWidget,
    bodyTopWidget,
    bodyTopInside = false,
    index = 0,
    onIndex = () => {},
    ...pager
  }: Props) => {
    const banner = useResources('app_lbt', bannerKey)[0];
    const picture = banner?.imgUrl?.trim();
    const color = useCornerColor(fadeColor ? undefined : picture);
    const [loaded, setLoaded] = useState<string>();
    const height = typeof bannerHeight === 'number' ? `${bannerHeight}px` : bannerHeight;
    const isAuto = height === 'auto';
    const corners = `rounded-t-8 ${cornerFade ? 'fold-straight' : ''}`;

    const bar = needAppBar && (
      <AppBar
        className="bg-transparent text-white"
        leadingColor="white"
        title={title && <span className={`text-20 ${titleFade ? 'fold-in' : ''}`}>{title}</span>}
        actions={action}
      />
    );
    const tint = backFade && (
      <div className="pointer-events-none fold-in absolute inset-0" style={{ background: fadeColor ?? color }} />
    );
    const above = (
      <div className="relative" style={isAuto ? {} : { height: `calc(${height} - 12px)` }}>
        <div className={`h-full overflow-clip ${aboveFade ? 'fold-out' : ''}`}>{aboveWidget}</div>
        {tint}
      </div>
    );
    return (
      <div
        // Without a header that folds, what would fade with it stays as it is.
        className="relative flex h-full flex-col overflow-hidden [timeline-scope:--fold]"
        style={{ background: backColor }}
      >
        {needAppBar && (!picture || picture !== loaded) && (
          // The white words of the bar need a ground.
          <div className="absolute inset-x-0 top-0 bg-brand" style={{ height: isAuto ? '100%' : height }} />
        )}
        {picture && (
          <img
            key={picture}
            src={picture}
            alt=""
            className="absolute inset-x-0 top-0 w-full"
            onLoad={() => setLoaded(picture)}
          />
        )}
        {needScroll ? (
          <NestedTabs
            {...pager}
            index={index}
            onIndex={onIndex}
            bar={bar}
            header={above}
            tabs={
              <div className="relative flow-root">
                {tint}
                <div className={`relative ${bodyTopInside ? `bg-white ${corners}` : ''}`}>{bodyTopWidget}</div>
              </div>
            }
            // Up under what stays on top of it: that may lag behind, and would let the banner through.
            sheetClass={`overflow-clip bg-ground ${bodyTopInside ? 'shadow-[0_-40px_var(--color-ground)]' : corners}`}
          >
            {children}
          </NestedTabs>
        ) : (
          <>
            <div className="absolute inset-x-0 top-0 z-1">{bar}</div>
            {above}
            {bodyTopWidget}
            <div className="relative min-h-0 flex-1 overflow-y-auto rounded-t-8 bg-ground">{children}</div>
          </>
        )}
      </div>
    );
  },
);

function useCornerColor(picture: string | undefined) {
  const [color, setColor] = useState('var(--color-brand)');
  useEffect(() => {
    let current = true;
    if (picture) void cornerColor(picture).then(found => current && found && setColor(found));
    return () => void (current = false);
  }, [picture]);
  return color;
}
