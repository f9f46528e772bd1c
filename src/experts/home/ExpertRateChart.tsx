import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { Loaded } from '../../core/Loaded';
import { Card } from '../../kit/Card';
import { Plot, PlotBands, PlotGrid, PlotTexts, usePlot } from '../../kit/chart/Plot';
import { PlotArea, PlotLine } from '../../kit/chart/PlotLine';
import { useLoad } from '../../kit/list/useLoad';
import { ShimmerBox } from '../../kit/state/ShimmerBox';
import type { ExpertRateEntity } from './ExpertRecordEntity';

const red = '#e0402d';
const percents = [25, 50, 75, 100];

/** How often an expert has hit lately: over a few plans, and over more and more. */
export const ExpertRateChart = observer(({ rates }: { rates: Loaded<readonly ExpertRateEntity[]> }) => {
  const [chosen, choose] = useState<number>();
  useLoad(rates);

  const points = rates.value;
  if (rates.phase === 'loading') return <ShimmerBox className="mx-8 mt-8 h-220 shrink-0 rounded-8" />;
  if (!points?.length) return null;
  const values = points.map(({ hit }) => hit ?? 0);
  const line = values.map((y, x) => ({ x, y }));
  const selected = chosen ?? values.indexOf(Math.max(...values));
  return (
    <Card className="mx-8 mt-8 shrink-0 px-12 pt-16 pb-12">
      <h2 className="mb-30 font-semibold text-16">近期命中率</h2>
      <Plot
        height={140}
        inset={{ left: 44, right: 16, bottom: 22 }}
        xs={[0, values.length - 1]}
        ys={[0, 100]}
        drawing={
          <>
            <PlotBands count={3} />
            <PlotGrid ys={percents} />
            <PlotTexts side="left" texts={percents.map(at => ({ at, text: `${at}%` }))} />
            <PlotTexts side="bottom" texts={points.map(({ total }, at) => ({ at, text: `近${total ?? 0}场` }))} />
            <PlotArea points={line} color={red} />
            <PlotLine points={line} color={red} dots />
            <Marker x={selected} y={values[selected]!} />
          </>
        }
      >
        {points.map((rate, x) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a point is its place
          <Point key={x} x={x} text={textOf(rate)} selected={x === selected} onTap={() => choose(x)} />
        ))}
        <Tip x={selected} y={values[selected]!} text={textOf(points[selected]!)} />
      </Plot>
    </Card>
  );
});

/** Such as 近10中7 70%. */
const textOf = ({ total, win, hit }: ExpertRateEntity) => `近${total ?? 0}中${win ?? 0} ${Math.trunc(hit ?? 0)}%`;

interface Place {
  x: number;
  y: number;
}

/** Stands out from the other points. */
const Marker = ({ x, y }: Place) => {
  const plot = usePlot();
  const top = plot.y(y);
  return (
    <g className="transition-transform duration-150 ease-linear" style={{ transform: `translateX(${plot.x(x)}px)` }}>
      <line y1={plot.bottom} y2={top} stroke={red} strokeWidth={0.5} />
      <circle cy={top} r={3} fill={red} stroke={red} strokeOpacity={0.5} strokeWidth={2} />
    </g>
  );
};

/** Takes the taps up to 10 beside the point, or half the way to the next one. */
const Point = ({ x, text, selected, onTap }: { x: number; text: string; selected: boolean; onTap: () => void }) => {
  const plot = usePlot();
  const width = Math.min(20, plot.x(1) - plot.x(0) || 20);
  return (
    <button
      type="button"
      aria-label={text}
      aria-pressed={selected}
      className="absolute! inset-y-0"
      style={{ left: plot.x(x) - width / 2, width }}
      onClick={onTap}
    />
  );
};

/** Tells the figures of a point: over it, but neither over the texts on the left nor beyond the chart. */
function Tip({ x, y, text }: Place & { text: string }) {
  const plot = usePlot();
  // The browser knows how wide the text is: to ask it would force a layout.
  const left = `min(max(${plot.left}px, ${plot.x(x)}px - 50%), ${plot.width}px - 100%)`;
  return (
    <p
      className="pointer-events-none absolute top-0 left-0 max-w-120 whitespace-nowrap rounded-4 bg-brand px-4 py-2 text-10 text-white transition-transform duration-150 ease-linear"
      style={{ transform: `translate(${left}, calc(${plot.y(y) - 12}px - 100%))` }}
    >
      {text}
    </p>
  );
}
