import { createContext } from 'react';

/** What a list needs to know of the header that folds away over it. */
export interface Fold {
  /** How much of the header folds away; the list leaves so much free on top. */
  height: number;
  /** The look of the sheet that the list lies on. */
  sheetClass: string;
  /** Where a list that comes into sight must stand, so that the header stays as it is. */
  align(scrollTop: number): number;
  /** Called whenever a list on screen has another length. */
  measure(list: HTMLElement): void;
}

export const FoldContext = createContext<Fold | null>(null);
