import { type IObservableValue, observable } from 'mobx';
import { useState } from 'react';

/** The scroller of a pager while it is on screen. */
export type Swipe = IObservableValue<HTMLElement | null>;

export interface Tabs {
  index: number;
  onIndex: (index: number) => void;
  swipe: Swipe;
}

/**
 * What a tab bar and its pager share: the page on show, and the finger that the indicator follows. It keeps the page itself,
 * from `index` on. With `onIndex`, somebody else does.
 */
export function useTabs(index = 0, onIndex?: (index: number) => void): Tabs {
  const [swipe] = useState(() => observable.box<HTMLElement | null>(null, { deep: false }));
  const [own, setOwn] = useState(index);
  return onIndex ? { index, onIndex, swipe } : { index: own, onIndex: setOwn, swipe };
}
