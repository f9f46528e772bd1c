import type { ComponentProps } from 'react';

/**
 * Scrolls what is no list on a page. Its end stays clear of the screen's lower edge, unless its classes give it more room.
 * When it is hidden while it still scrolls, it would tell that it is at its start: nobody hears that.
 */
export const Scroller = ({ className = '', onScroll, ...props }: ComponentProps<'div'>) => (
  <div
    data-scroller
    {...props}
    {...(onScroll && { onScroll: event => event.currentTarget.clientHeight && onScroll(event) })}
    className={`scroller ${className}`}
  />
);
