import { startTransition, useEffect, useState } from 'react';
import { afterPaint } from '../../core/afterPaint';

/**
 * For rows that start in the lower half of the screen: only those that show are drawn at first. The others follow as soon
 * as the frame is painted, so that they keep nobody waiting; until then the height holds their place.
 */
export function useFirstScreen<T>(rows: readonly T[], rowHeight: number) {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => afterPaint(() => startTransition(() => setPainted(true))), []);
  if (isPainted) return { shown: rows, minHeight: undefined };
  return { shown: rows.slice(0, Math.ceil(innerHeight / 3 / rowHeight)), minHeight: rows.length * rowHeight };
}
