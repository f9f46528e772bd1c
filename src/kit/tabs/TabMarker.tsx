import { autorun, compareShallow } from 'mobx';
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import type { Swipe } from './useTabs';

interface Props {
  index: number;
  count: number;
  swipe: Swipe | undefined;
  children: ReactNode;
}

const lookOf = (swipe: Swipe | undefined) =>
  `pointer-events-none absolute inset-y-0 left-0 ${swipe ? '' : 'transition-[transform,width] duration-200'}`;

/** Lets the browser move the marker along with the pages, however busy the app is. */
function follow(marker: HTMLElement, source: Element, places: string[]) {
  return marker.animate({ transform: places }, { timeline: new ScrollTimeline({ source, axis: 'x' }) });
}

/** Lies over the selected one of equally wide tabs, whose places need no measuring. */
export function EvenMarker({ index, count, swipe, children }: Props) {
  const marker = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const places = Array.from({ length: count }, (_, i) => placeOf(i));
    let motion: Animation | undefined;
    const stop = autorun(() => {
      const source = swipe?.get();
      motion?.cancel();
      motion = source ? follow(marker.current!, source, places) : undefined;
    });
    return () => {
      stop();
      motion?.cancel();
    };
  }, [swipe, count]);

  return (
    <div ref={marker} className={lookOf(swipe)} style={{ width: `${100 / count}%`, transform: placeOf(index) }}>
      {children}
    </div>
  );
}

const placeOf = (index: number) => `translateX(${index * 100}%)`;

/** Lies over the selected one of tabs that are as wide as their labels. */
export function MeasuredMarker({ index, labels, swipe, children }: Omit<Props, 'count'> & { labels: unknown }) {
  const marker = useRef<HTMLDivElement>(null);
  const isPlaced = useRef(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: other labels are other tabs
  useLayoutEffect(() => {
    const { style, parentElement: bar } = marker.current!;
    const tabs = Array.from(bar!.querySelectorAll<HTMLElement>('[role=tab]'));
    let motion: Animation | undefined;
    let known: unknown[] = [];
    const place = () => {
      const source = swipe?.get();
      const width = tabs[index]?.offsetWidth ?? 0;
      const places = tabs.map(tab => `translateX(${tab.offsetLeft + (tab.offsetWidth - width) / 2}px)`);
      const found = [source, width, ...places];
      if (compareShallow(known, found)) return;
      known = found;
      motion?.cancel();
      // What a page opens on is not slid to.
      style.transitionDuration = isPlaced.current ? '' : '0s';
      isPlaced.current = true;
      style.width = `${width}px`;
      style.transform = places[index] ?? '';
      motion = source ? follow(marker.current!, source, places) : undefined;
    };
    let isLaidOut = false;
    const stop = autorun(() => {
      swipe?.get();
      if (isLaidOut) place();
    });
    // It looks after the layout of the frame, and before it is painted: nothing here forces a layout of its own.
    // Pictures arrive late.
    const resized = new ResizeObserver(() => {
      isLaidOut = true;
      place();
    });
    for (const element of [bar!, ...tabs]) resized.observe(element);
    return () => {
      stop();
      resized.disconnect();
      motion?.cancel();
    };
  }, [swipe, index, labels]);

  return (
    <div ref={marker} className={lookOf(swipe)}>
      {children}
    </div>
  );
}
