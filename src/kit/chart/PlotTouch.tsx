import { type PointerEvent, type ReactNode, useState } from 'react';
import { usePlot } from './Plot';

interface Props {
  /** How many points stand side by side, at 0, 1, 2 … */
  count: number;
  /** Draws what belongs to the point under the finger. */
  children: (touched: number) => ReactNode;
}

/** How far beside a point a finger may be. */
const reach = 10;

/** Lets a finger on the plot choose the nearest point along the x axis. */
export function PlotTouch({ count, children }: Props) {
  const plot = usePlot();
  const [touched, setTouched] = useState<number | null>(null);

  function follow({ clientX, currentTarget }: PointerEvent) {
    const at = clientX - currentTarget.getBoundingClientRect().left;
    const step = plot.x(1) - plot.x(0);
    const nearest = Math.min(count - 1, Math.max(0, Math.round((at - plot.left) / step) || 0));
    setTouched(Math.abs(plot.x(nearest) - at) <= reach ? nearest : null);
  }
  const leave = () => setTouched(null);
  return (
    <div
      className="absolute inset-0 touch-pan-y"
      onPointerDown={follow}
      onPointerMove={follow}
      onPointerLeave={leave}
      onPointerCancel={leave}
    >
      {touched !== null && touched < count && children(touched)}
    </div>
  );
}
