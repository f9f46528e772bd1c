import { useState } from 'react';
import { NetworkImage } from '../../kit/NetworkImage';
import { onEvent } from '../../platform/analytics';
import { followResource } from '../followResource';
import type { ResourceEntity } from '../ResourceEntity';
import { Carousel } from './Carousel';

interface Props {
  carousels: readonly ResourceEntity[];
  /** Width by height. */
  aspectRatio: number;
  /** Left and right of each page. */
  margin?: number;
  radius?: number;
  showTitle?: boolean;
  showIndicator?: boolean;
  /** How far the dots lie above the bottom. */
  indicatorBottom?: number;
  /** Sent with the number of the tapped page. */
  eventId?: string;
  autoPlay?: boolean;
  /** Told the place of each page that comes on show. */
  onIndex?: (index: number) => void;
}

/** Pictures that the server configures, each with a jump. More than one go round. */
export function BannerCarousel({ carousels, aspectRatio, autoPlay = true, onIndex, ...look }: Props) {
  const { showIndicator = carousels.length > 1, indicatorBottom = 8 } = look;
  const [index, setIndex] = useState(0);
  const count = carousels.length;
  /** Titles stay clear of the dots. */
  const titleEnd = showIndicator ? 24 + 11 * count : 12;
  return (
    <div className="relative">
      <Carousel
        count={count}
        autoPlay={autoPlay}
        onIndex={index => {
          setIndex(index);
          onIndex?.(index);
        }}
        style={{ aspectRatio }}
        page={(i, isCopy) => (
          <BannerPage item={carousels[i]!} number={i + 1} isCopy={isCopy} titleEnd={titleEnd} {...look} />
        )}
      />
      {showIndicator && (
        // A layer of its own: a dot that grows would else lay out and draw the whole page again, frame by frame.
        <div
          className="pointer-events-none absolute right-20 flex h-3 will-change-transform contain-strict"
          style={{ bottom: indicatorBottom, width: 11 * count + 5 }}
        >
          {carousels.map((_, i) => (
            <i
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
              key={i}
              className={`mx-4 h-3 rounded-full transition-all duration-100 ${i === Math.min(index, count - 1) ? 'w-8 bg-white' : 'w-3 bg-white/50'}`}
            />
          ))}
        </div>
      )}
    </div>
  );
}

interface PageProps extends Pick<Props, 'margin' | 'radius' | 'showTitle' | 'eventId'> {
  item: ResourceEntity;
  number: number;
  isCopy: boolean;
  titleEnd: number;
}

function BannerPage({ item, number, isCopy, titleEnd, margin = 0, radius = 10, showTitle, eventId }: PageProps) {
  const title = item.title?.trim();
  return (
    <div className="h-full" style={{ paddingInline: margin }}>
      <button
        type="button"
        aria-label={title || `广告 ${number}`}
        tabIndex={isCopy ? -1 : 0}
        className="relative block size-full overflow-clip"
        style={{ borderRadius: radius }}
        onClick={() => {
          if (eventId) onEvent(eventId, { [eventId]: `${eventId}${number}` });
          void followResource(item);
        }}
      >
        <NetworkImage src={item.imgUrl} className="size-full" />
        {showTitle && title && (
          <span
            className="absolute inset-0 flex items-end bg-linear-to-t from-black/80 via-20% via-black/50 to-40% to-transparent py-8 pl-12 text-left text-17 text-white leading-[1.2]"
            style={{ paddingRight: titleEnd }}
          >
            <span className="line-clamp-2 text-balance">{title}</span>
          </span>
        )}
      </button>
    </div>
  );
}
