import {
  type CSSProperties,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { FoldContext } from '../list/Fold';
import { goTogether, listOnShow, stretch } from './goTogether';
import { Pager, type PagerProps } from './Pager';

interface Props extends PagerProps {
  /** Stays on top, over the header. */
  bar?: ReactNode;
  /** Folds away under the bar while a list scrolls. */
  header: ReactNode;
  /** Follows the header, and stays under the bar. */
  tabs?: ReactNode;
  /**
   * Whether a placeholder stands where the pages will be. A finger on it moves the header, which stays when they come: a
   * list would go, and the scroll with it.
   */
  isWaiting?: boolean;
  /** The look of the sheet that each list lies on, such as round corners. */
  sheetClass?: string;
  /**
   * Told how much of the header has folded away, from 0 to 1, and how far the list has been scrolled. What only fades with
   * it has the class `fold-in` or `fold-out`.
   */
  onFold?: (part: number, scrollTop: number) => void;
  ref?: Ref<NestedTabsHandle>;
}

export interface NestedTabsHandle {
  /** Folds the header away. */
  foldAway: () => void;
  /** The same, and lets the list on show start right below the tabs. */
  showStart: () => void;
}

/**
 * Pages with a list each under a common header. The header lies over the lists in a scroller of its own, which goes
 * along with the list on show, so that a drag scrolls wherever it starts.
 */
export function NestedTabs({ bar, header, tabs, isWaiting, sheetClass = '', onFold, ref, ...pager }: Props) {
  const frame = useRef<HTMLDivElement>(null);
  const cover = useRef<HTMLDivElement>(null);
  /** How far the list on show has been scrolled; null until there is one. */
  const scrolled = useRef<number>(null);
  const [heights, setHeights] = useState([0, 0, 0]);
  const [barHeight = 0, headerHeight = 0, tabsHeight = 0] = heights;
  const height = Math.max(0, headerHeight - barHeight);
  const top = barHeight + tabsHeight;

  const fold = useMemo(
    () => ({
      height,
      sheetClass,
      align(scrollTop: number) {
        const { current } = scrolled;
        if (current === null) return scrollTop;
        // Browsers stop a fraction of a pixel short.
        return current < height - 1 ? current : Math.max(scrollTop, height);
      },
      measure(list: HTMLElement) {
        if (list.closest('[aria-hidden=true]')) return;
        stretch(cover.current!, list);
        // One that comes back to where it stood tells of no scroll.
        if (Math.abs(cover.current!.scrollTop - list.scrollTop) > 1) cover.current!.scrollTop = list.scrollTop;
      },
    }),
    [height, sheetClass],
  );

  useLayoutEffect(() => {
    const parts = Array.from(cover.current!.querySelectorAll<HTMLElement>(':scope > * > [data-part]'));
    const measure = () => {
      const heights = parts.map(part => part.offsetHeight);
      setHeights(known => (known.every((height, i) => height === heights[i]) ? known : heights));
    };
    const resized = new ResizeObserver(measure);
    for (const part of parts) resized.observe(part);
    measure();
    return () => resized.disconnect();
  }, []);

  const tell = useEffectEvent((scrollTop: number) => {
    scrolled.current = scrollTop;
    onFold?.(height ? Math.min(1, scrollTop / height) : 0, scrollTop);
  });

  useImperativeHandle(ref, () => {
    const scroll = (top: number) => listOnShow(frame.current!)?.scrollTo({ top });
    return { foldAway: () => scroll(Math.max(height, scrolled.current ?? 0)), showStart: () => scroll(height) };
  }, [height]);

  const { index } = pager;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another page has another list
  useEffect(() => goTogether(frame.current!, cover.current!, scrolled.current === null, tell), [index, height]);

  return (
    <div ref={frame} className="relative isolate min-h-0 flex-1 overflow-hidden [timeline-scope:--fold]">
      <div
        ref={cover}
        className="hide-bar pointer-events-none absolute inset-x-0 top-0 z-1 overflow-y-auto overscroll-y-contain [scroll-timeline:--fold] *:pointer-events-auto"
        // The lists don't inherit it: once it is known, they would all get new styles.
        style={
          { height: isWaiting ? '100%' : headerHeight + tabsHeight, '--fold-height': `${height}px` } as CSSProperties
        }
      >
        <div className="sticky top-0 z-2 h-0">
          <div data-part className="flow-root">
            {bar}
          </div>
        </div>
        <div className="sticky" style={{ top: -height }}>
          <div data-part className="flow-root">
            {header}
          </div>
        </div>
        <div className="sticky z-1" style={{ top: barHeight }}>
          <div data-part className="flow-root">
            {tabs}
          </div>
        </div>
        {/* Stays when the pages come: under it may be the finger. */}
        <div
          className="sticky"
          style={{ top, height: isWaiting ? `calc(100% - ${top}px)` : 0, marginBottom: isWaiting ? -height : 0 }}
        />
        <div className="pointer-events-none!" />
      </div>
      {/* One pixel lies under the tabs: between two edges, some phones would let the background through. */}
      <div className="absolute inset-x-0 bottom-0 z-0 flex" style={{ top: top - 1 }}>
        <FoldContext value={fold}>
          <Pager {...pager} />
        </FoldContext>
      </div>
    </div>
  );
}
