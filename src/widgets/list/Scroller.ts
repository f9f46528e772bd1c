import { createContext, type RefObject, useContext } from 'react';
import type { RowKey } from './RefreshHandle';

/** The scrolling element around a list. */
export interface Scroller {
  element: RefObject<HTMLElement | null>;
  /** The heights of the rows that have been drawn. */
  heights: Map<RowKey, number>;
}

export const ScrollerContext = createContext<Scroller | null>(null);

export function useScroller() {
  const scroller = useContext(ScrollerContext);
  if (!scroller) throw new Error('A list needs a RefreshList around it');
  return scroller;
}
