import { useId } from 'react';
import { usePlot } from './Plot';

interface Props {
  points: readonly { x: number; y: number }[];
  color: string;
  /** Fills what lies under the line with its colour, which fades downwards. */
  filled?: boolean;
  /** Marks each point. */
  dots?: boolean;
}

/** A straight line from point to point. */
export function PlotLine({ points, color, filled = false, dots = false }: Props) {
  const id = useId();
  const { x, y, bottom } = usePlot();
  const places = points.map(point => [x(point.x), y(point.y)] as const);
  const line = `M${places.map(place => place.join(' ')).join('L')}`;
  const motion = { transition: 'd 150ms linear' };
  return (
    <>
      {filled && (
        <>
          <linearGradient id={id} x2="0" y2="1">
            <stop stopColor={color} stopOpacity={0.5} />
            <stop offset="1" stopColor={color} stopOpacity={0} />
          </linearGradient>
          <path d={`${line}V${bottom}H${places[0]?.[0] ?? 0}Z`} fill={`url(#${id})`} style={motion} />
        </>
      )}
      <path d={line} fill="none" stroke={color} style={motion} />
      {dots && places.map(([cx, cy]) => <circle key={cx} cx={cx} cy={cy} r={2.5} fill={color} stroke="white" />)}
    </>
  );
}
