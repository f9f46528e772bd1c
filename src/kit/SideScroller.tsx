import type { ReactNode } from 'react';

interface Props {
  /** Also what the shadow does to what is cut: in white, no half of a number reads as a whole one. */
  className?: string;
  children: ReactNode;
}

/** Lets what is too wide scroll sideways. A shadow at an edge tells that there is more behind it. */
export const SideScroller = ({ className = '', children }: Props) => (
  // biome-ignore lint/a11y/noNoninteractiveTabindex: from a keyboard it scrolls only with the focus in it
  <div tabIndex={0} className={`hide-bar overflow-x-auto ${className}`}>
    <div className="shade-beside flex w-fit min-w-full *:grow">{children}</div>
  </div>
);
