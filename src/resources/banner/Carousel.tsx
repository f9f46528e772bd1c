import { type CSSProperties, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { isStill } from '../../core/isStill';
import { goRound } from './goRound';

interface Props {
  count: number;
  /** Draws the page at a place. A copy is there for the eye only. */
  page: (index: number, isCopy: boolean) => ReactNode;
  autoPlay?: boolean;
  /** Whether a single page goes round, too. */
  single?: boolean;
  /** Told the place of each page that comes on show. */
  onIndex: (index: number) => void;
  className?: string;
  style?: CSSProperties;
}

/** Pages of one size that are swiped round and round, and turn by themselves. */
export function Carousel({ count, page, autoPlay = true, single = false, onIndex, className = '', style }: Props) {
  const box = useRef<HTMLDivElement>(null);
  const [current, setCurrent] = useState(0);
  const index = Math.min(current, count - 1);
  const turns = count > (single ? 0 : 1);

  const show = (index: number) => {
    setCurrent(index);
    onIndex(index);
  };
  const start = useEffectEvent(() =>
    goRound(box.current!, { count, index, autoPlay: autoPlay && !isStill(), onIndex: show }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: these start it anew
  useEffect(() => (turns ? start() : undefined), [turns, count, autoPlay]);

  const draw = (index: number, copy?: string) => (
    <div key={copy ?? index} className="h-full w-full shrink-0 snap-start snap-always" aria-hidden={!!copy}>
      {page(index, !!copy)}
    </div>
  );
  return (
    <div
      ref={box}
      data-carousel
      className={`hide-bar snap-x snap-mandatory overflow-x-auto overflow-y-hidden overscroll-x-contain ${className}`}
      style={style}
    >
      <div className="flex h-full">
        {turns && draw(count - 1, 'before')}
        {Array.from({ length: count }, (_, i) => draw(i))}
        {turns && draw(0, 'after')}
      </div>
    </div>
  );
}
