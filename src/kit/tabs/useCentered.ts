import { useLayoutEffect, useRef } from 'react';

/** Brings the selected item of a row that scrolls to its middle. */
export function useCentered<T extends HTMLElement>(index: number, scrolls: boolean) {
  const row = useRef<T>(null);

  // An observer looks after the layout of the frame, and before it is painted: it forces no layout of its own.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another item is selected
  useLayoutEffect(() => {
    if (!scrolls) return;
    const list = row.current!;
    const laidOut = new ResizeObserver(() => {
      laidOut.disconnect();
      const item = list.querySelector<HTMLElement>(':is([aria-selected=true], [aria-pressed=true])');
      if (item) list.scrollTo({ left: item.offsetLeft + (item.offsetWidth - list.clientWidth) / 2 });
    });
    laidOut.observe(list);
    return () => laidOut.disconnect();
  }, [index, scrolls]);

  return row;
}
