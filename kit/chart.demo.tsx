import { Plot, PlotBands, PlotGrid, PlotTexts, usePlot } from '../src/kit/chart/Plot';
import { PlotArea, PlotLine } from '../src/kit/chart/PlotLine';
import { PlotTouch } from '../src/kit/chart/PlotTouch';
import type { Samples } from './KitPage';

const values = [20, 65, 40, 90, 75];
const points = values.map((y, x) => ({ x, y }));

function Value({ at }: { at: number }) {
  const { x, y } = usePlot();
  return (
    <b className="absolute -translate-x-1/2" style={{ left: x(at), top: y(values[at]!) - 24 }}>
      {values[at]}
    </b>
  );
}

export default {
  Plot: () => (
    <div className="px-16">
      <Plot
        height={160}
        inset={{ left: 40, right: 40, top: 24, bottom: 22 }}
        xs={[0, values.length - 1]}
        ys={[0, 100]}
        drawing={
          <>
            <PlotBands count={4} />
            <PlotGrid ys={[50, 100]} />
            <PlotTexts side="left" texts={[50, 100].map(at => ({ at, text: `${at}%` }))} />
            <PlotTexts side="right" texts={[0, 100].map(at => ({ at, text: String(at) }))} />
            <PlotTexts side="bottom" texts={values.map((_, at) => ({ at, text: `${at + 1}月` }))} />
            <PlotArea points={points} color="#e0402d" />
            <PlotLine points={points} color="#e0402d" dots />
            <PlotLine points={values.map((y, x) => ({ x, y: 100 - y }))} color="#2766d6" />
          </>
        }
      >
        <PlotTouch count={values.length}>{at => <Value at={at} />}</PlotTouch>
      </Plot>
    </div>
  ),
} satisfies Samples;
