import { startTransition, useEffect, useState } from 'react';
import { afterPaint } from '../../core/afterPaint';

/** Whether the first frame of its view has been painted: what can wait is drawn then. */
export function usePainted() {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => afterPaint(() => startTransition(() => setPainted(true))), []);
  return isPainted;
}
