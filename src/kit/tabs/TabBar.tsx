import type { ReactNode } from 'react';
import { TabIndicatorDecoration } from './TabIndicatorDecoration';
import { EvenMarker, MeasuredMarker } from './TabMarker';
import { useCentered } from './useCentered';
import type { Swipe } from './useTabs';

export interface TabBarProps {
  /** Texts or pictures. */
  labels: readonly ReactNode[];
  /** Below 0 as long as none is selected. */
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
const layouts = { share: '*:min-w-0 *:flex-1', around: `justify-around ${scrolling}`, scroll: scrolling };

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
  const bar = useCentered<HTMLDivElement>(index, layout !== 'share');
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
      {layout !== 'share' ? (
        <MeasuredMarker index={index} labels={labels} swipe={swipe}>
          {indicator}
        </MeasuredMarker>
      ) : (
        index >= 0 && (
          <EvenMarker index={index} count={labels.length} swipe={swipe}>
            {indicator}
          </EvenMarker>
        )
      )}
    </div>
  );
}
