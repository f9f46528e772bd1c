import { type ReactNode, useContext, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { BouncingBall } from './BouncingBall';
import { FoldContext } from './Fold';
import { followPull } from './followPull';
import { LoadMore } from './LoadMore';
import { PullRefresh, texts } from './PullRefresh';
import { RefreshHandle } from './RefreshHandle';
import { RowHeights } from './scroller';

interface Props {
  children: ReactNode;
  /** Gives false, or throws, when it has failed; a toast then says so. With null, the list can't be pulled. */
  onRefresh: (() => Promise<unknown>) | null;
  /** Lets a controller refresh the list, and keeps its place while it is not mounted. */
  handle?: RefreshHandle;
  /** What scrolls above the place where the refresh shows. */
  above?: ReactNode;
  /** Keeps the content in its place and lets the header grow over it. */
  clamping?: boolean;
  /** The header's background. */
  headerClass?: string;
  /** Loads more rows when the end comes near; the end shows a failure, told in the same way. Give it once there are rows. */
  onLoad?: (() => Promise<unknown>) | undefined;
  /** Whether the server has more rows. */
  more?: boolean;
  noMoreText?: string;
  onScroll?: (scrollTop: number) => void;
  /** Told how far the list is pulled, and in how many milliseconds it gets there: for what moves along behind it. */
  onPull?: (distance: number, duration: number) => void;
  /** Gives its content room, such as for what floats over the end. */
  bodyClass?: string;
  /** Whether its rows lead nowhere: then keys scroll it by itself. */
  onlyRead?: boolean;
  /** Stands over the end of what is on screen. A finger that starts on it scrolls the list. */
  floating?: ReactNode;
}

/** A scroller that is pulled down to refresh and may load more at its end. */
export function RefreshList({ children, onRefresh, handle, clamping = false, ...props }: Props) {
  const element = useRef<HTMLDivElement>(null);
  const header = useRef<HTMLDivElement>(null);
  const body = useRef<HTMLDivElement>(null);
  const refresh = useEffectEvent(async () => onRefresh?.());
  const canPull = onRefresh !== null;
  const scrolled = useEffectEvent((scrollTop: number) => props.onScroll?.(scrollTop));
  const pulled = useEffectEvent((distance: number, duration: number) => props.onPull?.(distance, duration));
  const [own] = useState(() => new RefreshHandle(async () => onRefresh?.()));
  const held = handle ?? own;
  const fold = useContext(FoldContext);
  const foldHeight = useRef(0);
  /** Where it stands. To ask the element would force a layout. */
  const place = useRef(0);

  useLayoutEffect(() => {
    const height = fold?.height ?? 0;
    const before = held.scrollTop;
    // A header that folds less than before takes nothing along that has been scrolled to.
    held.scrollTop = Math.max(0, before - Math.max(0, foldHeight.current - height));
    foldHeight.current = height;
    const top = fold ? fold.align(held.scrollTop) : held.scrollTop;
    if (top > 0 || place.current > 0) element.current!.scrollTop = top;
    place.current = top;
  }, [held, fold]);

  useLayoutEffect(() => {
    if (!fold) return;
    const list = element.current!;
    const resized = new ResizeObserver(() => fold.measure(list));
    for (const part of [list, body.current!]) resized.observe(part);
    return () => resized.disconnect();
  }, [fold]);

  useEffect(() => {
    const listening = new AbortController();
    const list = element.current!;
    const pull = new PullRefresh(list, header.current!, clamping ? null : body.current!, refresh, pulled);
    const { signal } = listening;
    if (canPull) followPull(list, 1, pull, signal);
    const keep = () => {
      // A list that is hidden while it scrolls tells of it once more, and would be at its start.
      if (!list.clientHeight) return;
      held.scrollTop = place.current = list.scrollTop;
      scrolled(place.current);
    };
    list.addEventListener('scroll', keep, { passive: true, signal });
    const pullDown = () => {
      if (!held.keepsPlace) list.scrollTo({ top: 0 });
      return pull.run();
    };
    held.pull = pullDown;
    // What is still to be seen of a header that folds away stays.
    held.toStart = () => list.scrollTo({ top: Math.min(list.scrollTop, foldHeight.current) });
    return () => {
      listening.abort();
      // A page below may have the same list, and be back already.
      if (held.pull !== pullDown) return;
      held.pull = null;
      held.toStart = null;
    };
  }, [held, clamping, canPull]);

  return (
    <div
      ref={element}
      data-scroller
      tabIndex={props.onlyRead ? 0 : undefined}
      // What floats over the end of a page may ask its lists for room.
      className="flex h-full flex-col overflow-y-auto overflow-x-hidden overscroll-y-contain pb-(--end-room)"
    >
      {fold && <div className="shrink-0" style={{ height: fold.height }} />}
      {props.above}
      <div
        className={`relative flex shrink-0 grow flex-col ${fold ? `min-h-full ${fold.sheetClass}` : ''}`}
        // What changes of the sheet while the header folds.
        style={fold ? { animationRange: `0 ${fold.height}px` } : undefined}
      >
        <div
          className={`pointer-events-none absolute inset-0 overflow-hidden [overflow-anchor:none] ${clamping ? 'z-2' : ''}`}
        >
          <div
            ref={header}
            className={`absolute inset-x-0 bottom-full h-screen text-center text-12 text-faint transition-transform ease-out [transform:translateY(0)] ${props.headerClass ?? ''}`}
          >
            <div className="absolute inset-x-0 bottom-30 h-54 contain-strict">
              <BouncingBall />
            </div>
            <p
              role="status"
              className="invisible absolute inset-x-0 bottom-0 h-30 transition-[visibility] duration-250 contain-strict"
            >
              {texts.dragging}
            </p>
          </div>
        </div>
        {/* It always has a transform: the first one would cost a pull a new layout. */}
        <div
          ref={body}
          className={`flex grow flex-col transition-transform ease-out [transform:translateY(0)] ${props.bodyClass ?? ''}`}
        >
          <RowHeights value={held.heights}>{children}</RowHeights>
          {props.onLoad && <LoadMore more={props.more ?? true} onLoad={props.onLoad} noMoreText={props.noMoreText} />}
        </div>
      </div>
      {props.floating && (
        <div className="sticky bottom-0 z-1 h-0 shrink-0">
          <div className="absolute inset-x-0 bottom-0">{props.floating}</div>
        </div>
      )}
    </div>
  );
}
