import { useId } from 'react';
import { usePlot } from './Plot';

interface Props {
  points: readonly { x: number; y: number }[];
  color: string;
}

const motion = { transition: 'd 150ms linear' };

const usePath = (points: Props['points']) => {
  const { x, y } = usePlot();
  const places = points.map(point => [x(point.x), y(point.y)] as const);
  return { places, path: `M${places.map(place => place.join(' ')).join('L')}` };
};

/** A straight line from point to point, each of which it may mark. */
export function PlotLine({ points, color, dots = false }: Props & { dots?: boolean }) {
  const { places, path } = usePath(points);
  return (
    <>
      <path d={path} fill="none" stroke={color} style={motion} />
      {dots && places.map(([cx, cy]) => <circle key={cx} cx={cx} cy={cy} r={2.5} fill={color} stroke="white" />)}
    </>
  );
}

/** Fills what lies under a line with its colour, which fades downwards. Draw it before all lines: it would tint them. */
export function PlotArea({ points, color }: Props) {
  const id = useId();
  const { bottom } = usePlot();
  const { places, path } = usePath(points);
  return (
    <>
      <linearGradient id={id} x2="0" y2="1">
        <stop stopColor={color} stopOpacity={0.5} />
        <stop offset="1" stopColor={color} stopOpacity={0} />
      </linearGradient>
      <path d={`${path}V${bottom}H${places[0]?.[0] ?? 0}Z`} fill={`url(#${id})`} style={motion} />
    </>
  );
}
