import type { ReactNode } from 'react';

/** A figure of a model, with what it means below. Two of them fill a row. */
export const FigureCard = ({ children }: { children: ReactNode }) => (
  <div className="flex h-83 w-[calc((100%-10px)/2)] flex-col items-center justify-center gap-4 rounded-8 border border-[#ffdddd] bg-linear-to-b from-[#ffeeee] to-85% to-white px-8 text-center">
    {children}
  </div>
);
