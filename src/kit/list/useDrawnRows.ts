import { type RefObject, useContext, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { afterPaint } from '../../core/afterPaint';
import { coverScreen, type DrawnRows, followRows, near } from './drawnRows';
import type { RowKey } from './RefreshHandle';
import { RowHeights, scrollerOf } from './scroller';

interface Rows {
  keys: readonly RowKey[];
  /** Where each section starts among them. */
  starts: readonly number[];
  headerHeight: number;
  /** What a row is taken for until it has been drawn. */
  rowHeight: number;
}

/** Says which rows of a long list to draw, by what its scroller shows. */
export function useDrawnRows(list: RefObject<HTMLElement | null>, { keys, starts, headerHeight, rowHeight }: Rows) {
  const [own] = useState(() => new Map<RowKey, number>());
  const heights = useContext(RowHeights) ?? own;
  const heightOf = (row: number) => heights.get(keys[row]!) ?? rowHeight;

  const [drawn, draw] = useState<DrawnRows>(() => ({ keys, from: 0, count: Math.ceil(screen.height / 2 / rowHeight) }));
  if (drawn.keys !== keys) draw(followRows(drawn, keys));

  /** Rows beyond the screen keep nobody waiting: they follow once the first ones are painted. */
  const isPainted = useRef(false);

  /** Draws what is missing on the screen; tells whether anything was. */
  const cover = useEffectEvent(() => {
    const screen = scrollerOf(list.current!).getBoundingClientRect();
    const rows = drawnElements(list.current!);
    if (!screen.height || !rows.length) return false;
    const top = rows[0]!.getBoundingClientRect().top - screen.top;
    const end = rows[rows.length - 1]!.getBoundingClientRect().bottom - screen.top;
    const withHeader = (row: number) => heightOf(row) + (starts.includes(row + 1) ? headerHeight : 0);
    const next = coverScreen(drawn, { top, end }, screen.height, withHeader, isPainted.current ? near : 0);
    draw(next);
    return next !== drawn;
  });

  /** Rows that were just drawn may be lower than expected and leave room for more. They get a few chances. */
  const chances = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other rows have other heights
  useLayoutEffect(() => void (chances.current = 3), [keys]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it looks at what has been drawn
  useLayoutEffect(() => {
    drawnElements(list.current!).forEach((row, i) => {
      heights.set(keys[drawn.from + i]!, row.getBoundingClientRect().height);
    });
    if (chances.current-- > 0) cover();
  }, [drawn]);

  useLayoutEffect(
    () =>
      afterPaint(() => {
        isPainted.current = true;
        cover();
      }),
    [],
  );

  useLayoutEffect(() => {
    const scroller = scrollerOf(list.current!);
    const scrolled = () => {
      const [row] = drawnElements(list.current!);
      chances.current = 3;
      // After a jump the browser holds on to a gap. Another scroll makes it look for a row.
      if (!flushSync(cover) || row?.isConnected || !scroller.scrollTop) return;
      scroller.scrollTop -= 1;
      scroller.scrollTop += 1;
    };
    let isKnown = true;
    const resized = new ResizeObserver(() => {
      // The first report only tells the size that it has already.
      if (!isKnown) scrolled();
      isKnown = false;
    });
    resized.observe(scroller);
    scroller.addEventListener('scroll', scrolled, { passive: true });
    return () => {
      resized.disconnect();
      scroller.removeEventListener('scroll', scrolled);
    };
  }, [list]);

  return { drawn, heightOf };
}

const drawnElements = (list: HTMLElement) => list.querySelectorAll('[data-row]');
