import { type ComponentProps, type ReactNode, useEffect } from 'react';
import { pageDrawn } from '../core/firstContent';
import { AppBar } from './AppBar';
import { TitleAppBar } from './TitleAppBar';

interface Props extends Omit<ComponentProps<typeof AppBar>, 'className'> {
  /** Fills what the bar leaves: a list, tabs, or a `Scroller` with anything else. */
  children?: ReactNode;
  /** Stays below in a white bar, clear of the screen's lower edge. */
  footer?: ReactNode;
  /** Lets the ground shine through the bar, under a smaller title, as the pages of the account do. */
  clear?: boolean;
  /** Stands on top in place of the bar. */
  head?: ReactNode;
  /** The ground of the page. */
  className?: string;
  /** The colours of the app bar. */
  barClass?: string;
}

/** The frame of a page: its bar, its content, and what stays below. */
export function PageFrame({ children, footer, head, clear, className = 'bg-ground', barClass = '', ...bar }: Props) {
  useEffect(pageDrawn, []);
  return (
    <div className={`relative isolate flex h-full flex-col ${className}`}>
      {head ?? (clear ? <TitleAppBar {...bar} /> : <AppBar {...bar} className={barClass} />)}
      {children}
      {footer && (
        <footer className="shrink-0 border-line border-t-[0.5px] bg-white pb-[env(safe-area-inset-bottom)]">
          {footer}
        </footer>
      )}
    </div>
  );
}
