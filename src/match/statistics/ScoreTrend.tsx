import { useId } from 'react';
import { Card } from '../../kit/Card';
import { Plot, PlotBands, PlotGrid, PlotTexts, usePlot } from '../../kit/chart/Plot';
import { PlotTouch } from '../../kit/chart/PlotTouch';
import type { BbMatchDetailEntity, LqMatchTrendEntity } from '../detail/BbMatchDetailEntity';
import { SectionTitle } from '../parts/SectionTitle';
import { SideLogo } from './SideLogo';
import { type TrendPoint, trendLines } from './trendLines';

/** How many points lie between two lines of the grid. */
const step = 11.45;

/** Which side has led, minute by minute: the guests above the middle, the home side below. */
export function ScoreTrend({ trend, detail }: { trend: LqMatchTrendEntity; detail: BbMatchDetailEntity }) {
  const { regularPeriods: periods } = detail;
  const per = trend.per ?? 0;
  const lines = trendLines(trend);
  const points = lines.flat();
  const most = Math.max(0, ...points.map(({ y }) => Math.abs(y)));
  const grid = Array.from({ length: Math.floor(most / step) * 2 + 1 }, (_, i) => (i - Math.floor(most / step)) * step);
  const periodTexts = Array.from({ length: periods + 1 }, (_, period) => ({
    at: per * period,
    text: period > 0 && period === periods ? 'FT' : String(per * period),
  }));
  return (
    <Card className="mx-8 mt-8 px-12 pb-8">
      <SectionTitle icon="match_stat_map.png" title="分差走势" />
      <div className="flex">
        <div className="flex w-30 flex-col justify-between pb-23">
          <SideLogo side="guest" className="size-24" />
          <SideLogo side="home" className="size-24" />
        </div>
        <div className="min-w-0 flex-1">
          <Plot
            height={130}
            inset={{ left: 4, right: 26, top: 6, bottom: 23 }}
            xs={[0, per * periods]}
            ys={[-most, most]}
            drawing={
              <>
                <PlotBands count={4} />
                <PlotGrid ys={grid} hasBase={false} />
                <PlotTexts
                  side="right"
                  texts={[...new Set([most, 0, -most])].map(at => ({ at, text: String(Math.abs(at)) }))}
                />
                <PlotTexts side="bottom" texts={per ? periodTexts : []} />
                <Lead lines={lines} />
              </>
            }
          >
            <PlotTouch count={Math.min(per * periods, points.at(-1)!.x) + 1}>
              {minute => <Tip point={points.find(({ x }) => x === minute)} />}
            </PlotTouch>
          </Plot>
        </div>
      </div>
    </Card>
  );
}

/** The line, with an area to the middle in the colour of who leads. What lies beyond the regular time is cut off. */
function Lead({ lines }: { lines: readonly TrendPoint[][] }) {
  const id = useId();
  const { x, y, left, right, top, bottom } = usePlot();
  const draw = (line: readonly TrendPoint[]) => `M${line.map(point => `${x(point.x)} ${y(point.y)}`).join('L')}`;
  const fill = (line: readonly TrendPoint[]) => `${draw(line)}V${y(0)}H${x(line[0]!.x)}Z`;
  const motion = { transition: 'd 150ms linear' };
  return (
    <>
      <clipPath id={`${id}plot`}>
        <rect x={left} y={top - 1} width={right - left} height={bottom - top + 2} />
      </clipPath>
      <linearGradient id={`${id}line`} gradientUnits="userSpaceOnUse" x1={left} x2={right}>
        <stop stopColor="#2766d6" stopOpacity={0.5} />
        <stop offset={1} stopColor="#06f0ff" stopOpacity={0.5} />
      </linearGradient>
      <linearGradient id={`${id}area`} gradientUnits="userSpaceOnUse" x2={0} y1={top} y2={bottom}>
        <stop stopColor="#2766d6" stopOpacity={0} />
        <stop offset={0.5} stopColor="#2766d6" stopOpacity={0.3} />
        <stop offset={0.5} stopColor="#f53f43" stopOpacity={0.3} />
        <stop offset={1} stopColor="#e0402d" stopOpacity={0} />
      </linearGradient>
      <g clipPath={`url(#${id}plot)`}>
        <path d={lines.map(fill).join('')} fill={`url(#${id}area)`} style={motion} />
        <path d={lines.map(draw).join('')} fill="none" stroke={`url(#${id}line)`} style={motion} />
      </g>
    </>
  );
}

/** By how much who leads, if it is known. */
function Tip({ point }: { point: TrendPoint | undefined }) {
  const { x, y } = usePlot();
  if (!point) return null;
  return (
    <span
      className="-translate-x-1/2 -translate-y-full pointer-events-none absolute rounded-4 bg-white px-6 py-2 text-12 shadow-card"
      style={{ left: x(point.x), top: y(point.y) - 2, color: point.y < 0 ? '#e0402d' : '#2766d6' }}
    >
      {Math.abs(point.y)}
    </span>
  );
}
