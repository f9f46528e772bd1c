import { type IObservableValue, observable } from 'mobx';
import { useState } from 'react';

/** The scroller of a pager while it is on screen. */
export type Swipe = IObservableValue<HTMLElement | null>;

/** Links a tab bar to its pager, so that the indicator follows the finger. */
export const useSwipe = (): Swipe => useState(() => observable.box<HTMLElement | null>(null, { deep: false }))[0];
