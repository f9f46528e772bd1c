import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { isStill } from '../../core/isStill';
import { lifecycle } from '../../platform/lifecycle';
import { pause, slide } from './goRound';

interface Props<T> {
  lines: readonly T[];
  /** Draws a line, as high as the box. */
  line: (line: T) => ReactNode;
  /** The height and the look of the box. */
  className: string;
}

/** Lines that take turns in one place, unless a finger holds them. A single one stands still, and without any there is no box. */
export function TurningLines<T>({ lines, line, className }: Props<T>) {
  const [count, setCount] = useState(0);
  const track = useRef<HTMLDivElement>(null);
  const held = useRef(false);

  useLayoutEffect(() => {
    if (lines.length < 2) return;
    let motion: Animation | undefined;
    const timer = setInterval(() => {
      if (held.current || !lifecycle.visible) return;
      motion = track.current!.animate({ transform: ['none', 'translateY(-50%)'] }, isStill() ? 0 : slide);
      motion.onfinish = () => setCount(count => count + 1);
    }, pause);
    return () => {
      clearInterval(timer);
      motion?.cancel();
    };
  }, [lines]);

  if (!lines.length) return null;
  // The one that comes next waits below.
  const shown = [0, 1].slice(0, lines.length).map(next => (count + next) % lines.length);
  return (
    <div
      className={`overflow-clip ${className}`}
      onTouchStart={() => (held.current = true)}
      onTouchEnd={() => (held.current = false)}
      onTouchCancel={() => (held.current = false)}
    >
      <div ref={track}>
        {shown.map((place, next) => (
          <div key={place} inert={next > 0}>
            {line(lines[place]!)}
          </div>
        ))}
      </div>
    </div>
  );
}
