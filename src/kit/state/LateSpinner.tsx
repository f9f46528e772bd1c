import { useEffect, useState } from 'react';
import { LoadingSpinner } from '../LoadingSpinner';

interface Props {
  /** Whether it stands large in the middle of a page, where the page itself was waited for before. */
  fill?: boolean;
  /** Its place, by default near the middle of a list. */
  className?: string;
}

/** Stands in the place of content. Only when the wait is long enough to be noticed, it is drawn and shows. */
export function LateSpinner({ fill = false, className = fill ? 'm-auto' : 'mx-auto mt-120' }: Props) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), 500);
    return () => clearTimeout(timer);
  }, []);
  const size = fill ? 32 : 20;
  return (
    <div
      {...(isLate && { role: 'status', 'aria-label': '加载中' })}
      className={`text-faint ${className}`}
      style={{ width: size, height: size }}
    >
      {isLate && <LoadingSpinner size={size} className="animate-[blink_200ms]" />}
    </div>
  );
}
