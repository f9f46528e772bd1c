import { autorun, compareShallow } from 'mobx';
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { TabIndicatorDecoration } from './TabIndicatorDecoration';
import type { Swipe } from './useSwipe';

export interface TabBarProps {
  /** Texts or pictures. */
  labels: readonly ReactNode[];
  index: number;
  /** Called for a tap on any tab, the selected one included. */
  onIndex: (index: number) => void;
  /** Of the pager that the tabs belong to. */
  swipe?: Swipe;
  /** `share`: all tabs are equally wide. `around`: they spread over the bar. `scroll`: they stand close together. */
  layout?: 'share' | 'around' | 'scroll';
  /** Lies in a box over the selected tab. */
  indicator?: ReactNode;
  className?: string;
  tabClass?: string;
  selectedClass?: string;
  unselectedClass?: string;
}

const scrolling = 'hide-bar overflow-x-auto motion-safe:scroll-smooth *:shrink-0';

/** Tabs as wide as their labels can be more than the bar has room for. */
const layouts = { share: '*:flex-1', around: `justify-around ${scrolling}`, scroll: scrolling };

export function TabBar({
  labels,
  index,
  onIndex,
  swipe,
  layout = 'share',
  indicator = <TabIndicatorDecoration />,
  className = 'h-44 text-16',
  tabClass = 'px-4',
  selectedClass = 'font-semibold text-ink',
  unselectedClass = 'font-medium text-faint',
}: TabBarProps) {
  const bar = useRef<HTMLDivElement>(null);
  const marker = useRef<HTMLDivElement>(null);

  // Observers look after the layout of the frame, and before it is painted: nothing here forces a layout of its own.
  useLayoutEffect(() => {
    if (layout === 'share') return;
    const list = bar.current!;
    const laidOut = new ResizeObserver(() => {
      laidOut.disconnect();
      const tab = list.querySelectorAll<HTMLElement>('[role=tab]')[index];
      if (tab) list.scrollTo({ left: tab.offsetLeft + (tab.offsetWidth - list.clientWidth) / 2 });
    });
    laidOut.observe(list);
    return () => laidOut.disconnect();
  }, [index, layout]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: other labels are other tabs
  useLayoutEffect(() => {
    const tabs = Array.from(bar.current!.querySelectorAll<HTMLElement>('[role=tab]'));
    const { style } = marker.current!;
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
      style.width = `${width}px`;
      style.transform = places[index] ?? '';
      if (!source) return;
      // The browser moves it along with the pages, however busy the app is.
      const timeline = new ScrollTimeline({ source, axis: 'x' });
      motion = marker.current!.animate({ transform: places }, { timeline });
    };
    let isLaidOut = false;
    const stop = autorun(() => {
      swipe?.get();
      if (isLaidOut) place();
    });
    // Pictures arrive late.
    const resized = new ResizeObserver(() => {
      isLaidOut = true;
      place();
    });
    for (const element of [bar.current!, ...tabs]) resized.observe(element);
    return () => {
      stop();
      resized.disconnect();
      motion?.cancel();
    };
  }, [swipe, index, labels]);

  return (
    <div ref={bar} role="tablist" className={`relative flex ${layouts[layout]} ${className}`}>
      {labels.map((label, i) => (
        <button
          // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place
          key={i}
          type="button"
          role="tab"
          aria-selected={i === index}
          className={`flex items-center justify-center whitespace-nowrap transition-colors ${tabClass} ${i === index ? selectedClass : unselectedClass}`}
          onClick={() => onIndex(i)}
        >
          {label}
        </button>
      ))}
      <div
        ref={marker}
        className={`pointer-events-none absolute inset-y-0 left-0 ${swipe ? '' : 'transition-[transform,width] duration-200'}`}
      >
        {indicator}
      </div>
    </div>
  );
}
