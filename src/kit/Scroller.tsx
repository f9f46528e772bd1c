import type { ComponentProps } from 'react';

/** Scrolls what is no list on a page. Its end stays clear of the screen's lower edge, unless its classes give it more room. */
export const Scroller = ({ className = '', ...props }: ComponentProps<'div'>) => (
  <div data-scroller {...props} className={`scroller ${className}`} />
);
