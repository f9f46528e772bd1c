import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { NetworkImage } from '../../kit/NetworkImage';
import { Utils } from '../../kit/Utils';
import type { ResourceEntity } from '../ResourceEntity';
import { followResource } from '../ResourceEntityEx1';
import { goRound, still } from './goRound';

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
  const box = useRef<HTMLDivElement>(null);
  const [currentIndex, setIndex] = useState(0);
  const count = carousels.length;
  const index = Math.min(currentIndex, count - 1);

  const show = (index: number) => {
    setIndex(index);
    onIndex?.(index);
  };
  const start = useEffectEvent(() =>
    goRound(box.current!, { count, index, autoPlay: autoPlay && !still(), onIndex: show }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: these start it anew
  useEffect(() => (count > 1 ? start() : undefined), [count, autoPlay]);

  /** Titles stay clear of the dots. */
  const titleEnd = showIndicator ? 24 + 11 * count : 12;
  const page = (item: ResourceEntity, i: number, copy?: string) => (
    <BannerPage key={copy ?? i} item={item} number={i + 1} copy={!!copy} titleEnd={titleEnd} {...look} />
  );
  return (
    <div className="relative">
      <div
        ref={box}
        className="hide-bar snap-x snap-mandatory overflow-x-auto overflow-y-hidden overscroll-x-contain"
        style={{ aspectRatio }}
      >
        <div className="flex h-full">
          {count > 1 && page(carousels.at(-1)!, count - 1, 'before')}
          {carousels.map((item, i) => page(item, i))}
          {count > 1 && page(carousels[0]!, 0, 'after')}
        </div>
      </div>
      {showIndicator && (
        <div className="pointer-events-none absolute right-20 flex" style={{ bottom: indicatorBottom }}>
          {carousels.map((_, i) => (
            <i
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
              key={i}
              className={`mx-4 h-3 rounded-full transition-all duration-100 ${i === index ? 'w-8 bg-white' : 'w-3 bg-white/50'}`}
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
  /** A copy is there for the eye only. */
  copy: boolean;
  titleEnd: number;
}

function BannerPage({ item, number, copy, titleEnd, margin = 0, radius = 10, showTitle, eventId }: PageProps) {
  const title = item.title?.trim();
  return (
    <div className="h-full w-full shrink-0 snap-start snap-always" style={{ paddingInline: margin }} aria-hidden={copy}>
      <button
        type="button"
        aria-label={title || `广告 ${number}`}
        tabIndex={copy ? -1 : 0}
        className="relative block size-full overflow-clip"
        style={{ borderRadius: radius }}
        onClick={() => {
          if (eventId) Utils.onEvent(eventId, { [eventId]: `${eventId}${number}` });
          void followResource(item);
        }}
      >
        <NetworkImage src={item.imgUrl} className="size-full" />
        {showTitle && title && (
          <span
            className="absolute inset-0 flex items-end bg-linear-to-t from-black/80 via-20% via-black/50 to-40% to-transparent py-8 pl-12 text-left text-17 text-white leading-[1.2]"
            style={{ paddingRight: titleEnd }}
          >
            <span className="line-clamp-2">{title}</span>
          </span>
        )}
      </button>
    </div>
  );
}
