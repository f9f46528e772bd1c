import { type ReactNode, useEffect, useRef } from 'react';
import { listOnShow, passPulls, stretch } from './goTogether';

interface Props {
  children: ReactNode;
  /** How much of the lower end it lies over. */
  className: string;
}

/**
 * What floats over the lower end of lists that share a frame with it. A finger that starts on it scrolls or pulls the list
 * on show: it stands in a scroller of its own, which takes that list along.
 */
export function OverLists({ children, className }: Props) {
  const cover = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const own = cover.current!;
    const frame = own.parentElement!;
    const listening = new AbortController();
    const { signal } = listening;
    /** None while a finger moves the lists themselves. */
    let list: HTMLElement | null = null;

    function touch({ target, isTrusted }: TouchEvent) {
      // One that was passed on to the list.
      if (!isTrusted) return;
      list = own.contains(target as Element) ? listOnShow(frame) : null;
      if (!list) return;
      stretch(own, list);
      own.scrollTop = list.scrollTop;
    }
    frame.addEventListener('touchstart', touch, { capture: true, passive: true, signal });
    own.addEventListener('scroll', () => list && (list.scrollTop = own.scrollTop), { passive: true, signal });
    passPulls(frame, own, signal);
    return () => listening.abort();
  }, []);

  return (
    <div
      ref={cover}
      className={`hide-bar pointer-events-none absolute inset-x-0 bottom-0 overflow-y-auto overscroll-y-contain ${className}`}
    >
      <div className="sticky top-0 h-full *:pointer-events-auto">{children}</div>
      <div />
    </div>
  );
}
