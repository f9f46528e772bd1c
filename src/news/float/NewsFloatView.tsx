import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useRef, useState } from 'react';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { display } from '../../platform/display';
import { BubblePlace } from './BubblePlace';
import { NewsFloatList } from './NewsFloatList';
import { NewsFloatWindow } from './NewsFloatWindow';
import './float.css';

/** The articles kept for later: a bubble that the finger moves, or their list. */
export const NewsFloatView = observer(() => {
  const [place] = useState(() => new BubblePlace());
  const { news, expanded } = NewsFloatWindow;
  if (!news.length) return null;
  // Out of the way of questions, and of what fills the screen.
  const isHidden = display.isFilled || (pages.top && pages.top.kind !== 'page');
  return (
    <div className={isHidden ? 'invisible' : ''}>
      {expanded ? <NewsFloatList news={news} /> : <Bubble place={place} count={news.length} />}
    </div>
  );
});

const Bubble = observer(({ place, count }: { place: BubblePlace; count: number }) => {
  const area = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const fitIn = () => place.fitIn(area.current!.clientWidth, area.current!.clientHeight);
    const observer = new ResizeObserver(fitIn);
    observer.observe(area.current!);
    fitIn();
    return () => observer.disconnect();
  }, [place]);

  return (
    <div ref={area} className="pointer-events-none absolute inset-x-0 top-[env(safe-area-inset-top)] bottom-0">
      <button
        type="button"
        aria-label={`浮窗，${count}篇文章`}
        className="float-bubble pointer-events-auto absolute size-58 touch-none rounded-8 bg-white shadow-[0_0_2px_#999]"
        style={{
          transform: `translate(${place.x}px, ${place.y}px)`,
          transition: place.snapping ? 'transform 100ms' : 'none',
        }}
        onPointerDown={event => {
          event.currentTarget.setPointerCapture(event.pointerId);
          place.start(event.clientX, event.clientY);
        }}
        onPointerMove={event =>
          event.currentTarget.hasPointerCapture(event.pointerId) && place.drag(event.clientX, event.clientY)
        }
        onLostPointerCapture={() => place.release()}
        onClick={() => place.dragged || NewsFloatWindow.expand(true)}
      >
        <span key={count} className="relative flex size-full items-center justify-center">
          <AssetImage name="news_float_icon.png" width={28} />
          <span className="absolute right-2 bottom-2 font-medium text-10">{count}</span>
        </span>
      </button>
    </div>
  );
});
