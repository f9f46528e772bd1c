import { type PointerEvent, useId, useMemo, useState } from 'react';
import { Card } from '../../kit/Card';
import type { LqMatchTrendEntity } from '../detail/BbMatchDetailEntity';
import { SectionTitle } from '../detail/SectionTitle';
import { SideLogo } from './SideLogo';
import { type TrendPoint, trendLines } from './trendLines';

interface Props {
  trend: LqMatchTrendEntity;
  periodCount: number;
}

/** How many points lie between two lines of the grid. */
const grid = 11.45;

const bands = 4;

/** Which side has led, minute by minute: the guests above the middle, the home side below. */
export function ScoreTrend({ trend, periodCount }: Props) {
  const lines = useMemo(() => trendLines(trend), [trend]);
  const [touched, setTouched] = useState<TrendPoint | null>(null);
  const per = trend.per ?? 0;
  const length = per * periodCount || 1;
  const points = lines.flat();
  const most = Math.max(0, ...points.map(({ lead }) => Math.abs(lead)));
  const height = most || 1;

  function touch({ clientX, currentTarget }: PointerEvent) {
    const { left, width } = currentTarget.getBoundingClientRect();
    const distance = ({ minute }: TrendPoint) => Math.abs(minute - ((clientX - left) / width) * length);
    setTouched(points.reduce((nearest, point) => (distance(point) < distance(nearest) ? point : nearest)));
  }
  return (
    <Card className="mx-8 mt-8 flex h-192 flex-col px-12 pb-8">
      <SectionTitle icon="match_stat_map.png" title="分差走势" />
      <div className="flex min-h-0 flex-1">
        <div className="flex w-30 flex-col justify-between pb-23">
          <SideLogo side="guest" className="size-24" />
          <SideLogo side="home" className="size-24" />
        </div>
        <div className="relative flex-1 text-10 text-faint leading-14">
          <div className="absolute inset-0 right-22 bottom-22 flex">
            {Array.from({ length: bands }, (_, i) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a band is its place
              <i key={i} className="flex-1 odd:bg-[#f7f7f7] even:bg-[#fbfbfb]" />
            ))}
          </div>
          <div
            className="absolute inset-0 right-22 bottom-22"
            onPointerDown={touch}
            onPointerMove={touch}
            onPointerLeave={() => setTouched(null)}
            onPointerCancel={() => setTouched(null)}
          >
            <Plot lines={lines} length={length} height={height} />
            {touched && <Tip point={touched} left={touched.minute / length} top={0.5 + touched.lead / height / 2} />}
          </div>
          {[0, 0.5, 1].map(part => (
            <span
              key={part}
              className="-translate-y-1/2 absolute right-0"
              style={{ top: `calc((100% - 22px) * ${part})` }}
            >
              {Math.abs(most * (part * 2 - 1))}
            </span>
          ))}
          {Array.from({ length: periodCount + 1 }, (_, period) => (
            <span
              // biome-ignore lint/suspicious/noArrayIndexKey: a period is its place
              key={period}
              className="-translate-x-1/2 absolute bottom-0"
              style={{ left: `calc((100% - 22px) * ${period / (periodCount || 1)})` }}
            >
              {period && period === periodCount ? 'FT' : per * period}
            </span>
          ))}
        </div>
      </div>
    </Card>
  );
}

/** The line, with an area to the middle. What lies beyond the regular time is cut off. */
function Plot({ lines, length, height }: { lines: readonly TrendPoint[][]; length: number; height: number }) {
  const id = useId();
  const draw = (line: readonly TrendPoint[]) => `M${line.map(({ minute, lead }) => `${minute} ${lead}`).join('L')}`;
  const path = lines.map(draw).join('');
  const area = lines.map(line => `${draw(line)}V0H${line[0]!.minute}Z`).join('');
  const motion = 'transition-[d] duration-150 ease-linear';
  const gridLines = Array.from({ length: Math.floor(height / grid) * 2 + 1 }, (_, i) => i - Math.floor(height / grid));
  return (
    <svg
      viewBox={`0 ${-height} ${length} ${height * 2}`}
      preserveAspectRatio="none"
      className="absolute inset-0 size-full overflow-hidden"
      role="img"
      aria-label="分差走势"
    >
      <linearGradient id={`${id}line`} gradientUnits="userSpaceOnUse" x2={length}>
        <stop stopColor="#2766d6" stopOpacity={0.5} />
        <stop offset={1} stopColor="#06f0ff" stopOpacity={0.5} />
      </linearGradient>
      <linearGradient id={`${id}area`} gradientUnits="userSpaceOnUse" x2={0} y1={-height} y2={height}>
        <stop stopColor="#2766d6" stopOpacity={0} />
        <stop offset={0.5} stopColor="#2766d6" stopOpacity={0.3} />
        <stop offset={0.5} stopColor="#f53f43" stopOpacity={0.3} />
        <stop offset={1} stopColor="#e0402d" stopOpacity={0} />
      </linearGradient>
      {gridLines.map(i => (
        <path
          key={i}
          d={`M0 ${i * grid}H${length}`}
          stroke="#d7d7d7"
          strokeWidth={0.5}
          vectorEffect="non-scaling-stroke"
        />
      ))}
      <path d={area} fill={`url(#${id}area)`} className={motion} />
      <path d={path} fill="none" stroke={`url(#${id}line)`} vectorEffect="non-scaling-stroke" className={motion} />
    </svg>
  );
}

const Tip = ({ point: { lead }, left, top }: { point: TrendPoint; left: number; top: number }) => (
  <span
    className="-translate-x-1/2 -translate-y-full pointer-events-none absolute rounded-4 bg-white px-6 py-2 text-12 shadow-card"
    style={{ left: `${left * 100}%`, top: `${top * 100}%`, color: lead > 0 ? '#e0402d' : '#2766d6' }}
  >
    {Math.abs(lead)}
  </span>
);
