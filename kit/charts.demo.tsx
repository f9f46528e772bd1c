import { Plot, PlotGrid, PlotTexts, usePlot } from '../src/kit/chart/Plot';
import { PlotArea, PlotLine } from '../src/kit/chart/PlotLine';
import { PlotTouch } from '../src/kit/chart/PlotTouch';
import type { Samples } from './KitPage';

const values = [40, 65, 55, 80, 72, 95];
const points = values.map((y, x) => ({ x, y }));
const marks = [0, 50, 100];

function Value({ at }: { at: number }) {
  const { x, y } = usePlot();
  return (
    <b className="absolute -translate-x-1/2" style={{ left: x(at), top: y(values[at]!) - 24 }}>
      {values[at]}
    </b>
  );
}

export default {
  'Plot, PlotArea, PlotLine, PlotTouch': () => (
    <Plot
      height={160}
      inset={{ left: 44, right: 16, top: 24, bottom: 24 }}
      xs={[0, values.length - 1]}
      ys={[0, 100]}
      drawing={
        <>
          <PlotGrid ys={marks} />
          <PlotTexts side="left" texts={marks.map(at => ({ at, text: `${at}%` }))} />
          <PlotArea points={points} color="#2766d6" />
          <PlotLine points={points} color="#2766d6" dots />
        </>
      }
    >
      <PlotTouch count={values.length}>{at => <Value at={at} />}</PlotTouch>
    </Plot>
  ),
} satisfies Samples;
