import { createContext } from 'react';
import type { RowKey } from './RefreshHandle';

/** The heights of the rows that a list has drawn, kept with its place. */
export const RowHeights = createContext<Map<RowKey, number> | null>(null);

/** The scrolling element around an element of a list. */
export const scrollerOf = (element: Element) => element.closest<HTMLElement>('[data-scroller]')!;
