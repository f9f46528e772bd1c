import { createElement, Fragment, type ReactElement, type ReactNode } from 'react';

/** Fills the room of a page or list with grey boxes, over which a light sweeps. What doesn't fit is cut off. */
export const Skeleton = ({ children }: { children: ReactNode }) => (
  <div role="status" aria-label="加载中" className="shimmer h-full min-h-300 grow basis-0">
    {children}
  </div>
);

export const repeat = (count: number, element: ReactElement) =>
  createElement(Fragment, null, ...Array<ReactElement>(count).fill(element));
