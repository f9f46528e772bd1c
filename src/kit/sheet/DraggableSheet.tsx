import { type ReactNode, useEffect, useRef } from 'react';
import { usePage } from '../../core/PageStackView';
import { followPull } from '../list/followPull';
import { SheetDrag } from './SheetDrag';

interface Props {
  children: ReactNode;
  /** Names the sheet for those who can't see it. */
  title: string;
  /** Whether a finger can drag the sheet down to close it. */
  enableDrag?: boolean;
  /** The part of its height by which it is dragged until it closes with the finger still down, not once that lets go. */
  dragLimit?: number;
  /** Colour, height and corners. */
  className?: string;
}

/** The surface of a bottom sheet. It is as high as its content, which has to scroll by itself where it may be long. */
export function DraggableSheet({ children, title, enableDrag = false, dragLimit, className = '' }: Props) {
  const page = usePage();
  const sheet = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (!enableDrag) return;
    const listening = new AbortController();
    const drag = new SheetDrag(sheet.current!, () => page.mayGoBack() && page.close(), dragLimit);
    sheet.current!.addEventListener('touchstart', drag.start, { passive: true, signal: listening.signal });
    followPull(sheet.current!, 1, drag, listening.signal, 1);
    return () => listening.abort();
  }, [enableDrag, dragLimit, page]);

  return (
    <div ref={sheet} role="dialog" aria-modal aria-label={title} className={`sheet ${className}`}>
      {children}
    </div>
  );
}
