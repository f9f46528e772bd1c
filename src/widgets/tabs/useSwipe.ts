import { type IObservableValue, observable } from 'mobx';
import { useState } from 'react';

/** Where a pager stands between its pages: 1.5 is half-way from the second to the third. */
export type Swipe = IObservableValue<number>;

/** Links a tab bar to its pager, so that the indicator follows the finger. */
export const useSwipe = (index = 0): Swipe => useState(() => observable.box(index))[0];
