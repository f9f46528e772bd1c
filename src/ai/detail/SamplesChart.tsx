import { Plot, PlotGrid, PlotTexts, usePlot } from '../../kit/chart/Plot';
import { PlotArea, PlotLine } from '../../kit/chart/PlotLine';
import { PlotTouch } from '../../kit/chart/PlotTouch';
import type { Values } from './AiLineModelEntity';

/** What has been asked over the time, one value for each sample. */
interface Series {
  color: string;
  values: readonly number[];
}

interface Props {
  samples: readonly Values[];
  series: readonly Series[];
  /** The height of the plot alone. */
  height: number;
  ys: readonly [from: number, to: number];
  /** The room on the left, and the texts in it. */
  left: number;
  texts?: readonly { at: number; text: string }[];
  grid?: readonly number[];
  /** Whether the times stand below. */
  hasTimes?: boolean;
  /** Whether a line leads down from a touched point. */
  hasGuide?: boolean;
}

/** Five hours before the match. */
const late = 46;
/** The kick-off. */
const last = 50;

/** The times that have a name, in one line or, where many samples stand close together, in two. */
const names: Readonly<Record<number, readonly [string, string]>> = {
  1: ['初', ''],
  [late]: ['赛前', '5小时'],
  [last]: ['开赛', ''],
};
const isCrowded = (samples: readonly Values[]) => samples.length > 36;

/** Draws how odds have moved until the match began. A touch tells the values of a time. */
export function SamplesChart(props: Props) {
  const { samples, series, height, ys, left, texts = [], grid, hasTimes = false, hasGuide = false } = props;
  const timesHeight = !hasTimes ? 0 : isCrowded(samples) ? 40 : 22;
  const top = 8;
  const lines = series.map(({ color, values }) => ({ color, points: values.map((y, x) => ({ x, y })) }));
  return (
    <Plot
      height={top + height + timesHeight}
      inset={{ top, left, right: 20, bottom: timesHeight }}
      xs={[0, Math.max(1, samples.length - 1)]}
      ys={ys}
      drawing={
        <>
          <PlotGrid ys={grid ?? []} hasBase={hasTimes} />
          <PlotTexts side="left" texts={texts} />
          {hasTimes && <Times samples={samples} />}
          <LateLine samples={samples} />
          {lines.map(line => (
            <PlotArea key={line.color} {...line} />
          ))}
          {lines.map(line => (
            <PlotLine key={line.color} {...line} dots />
          ))}
        </>
      }
    >
      <PlotTouch count={samples.length}>{x => <Touched x={x} series={series} hasGuide={hasGuide} />}</PlotTouch>
    </Plot>
  );
}

function Times({ samples }: { samples: readonly Values[] }) {
  // Close together, the last two make way for each other.
  const shift = (i: number) => (!isCrowded(samples) ? 0 : i === late ? -0.7 : i === last ? 0.7 : 0);
  const named = samples.flatMap(({ i }, at) => (i !== null && names[i] ? { at: at + shift(i), name: names[i] } : []));
  if (!isCrowded(samples)) {
    return <PlotTexts side="bottom" gap={7} texts={named.map(({ at, name }) => ({ at, text: name.join('') }))} />;
  }
  return [0, 1].map(line => (
    <PlotTexts
      key={line}
      side="bottom"
      gap={7 + line * 15}
      texts={named.map(({ at, name }) => ({ at, text: name[line]! }))}
    />
  ));
}

function LateLine({ samples }: { samples: readonly Values[] }) {
  const { x, top, bottom } = usePlot();
  const at = samples.findIndex(({ i }) => i === late);
  return at >= 0 && <line x1={x(at)} x2={x(at)} y1={top} y2={bottom} stroke="#d7d7d7" />;
}

/** Marks the values of a time and tells them, beside the finger and within the chart. */
function Touched({ x, series, hasGuide }: { x: number; series: readonly Series[]; hasGuide: boolean }) {
  const plot = usePlot();
  const at = plot.x(x);
  if (!series.length) return null;
  return (
    <>
      {hasGuide && (
        <i className="absolute w-1 bg-[#d7d7d7]" style={{ left: at, top: plot.top, height: plot.bottom - plot.top }} />
      )}
      {series.map(({ color, values }) => (
        <i
          key={color}
          className="absolute -m-3 size-6 rounded-full outline-2"
          style={{ left: at, top: plot.y(values[x]!), background: color, outlineColor: `${color}80` }}
        />
      ))}
      <p
        className="pointer-events-none absolute top-0 max-w-120 rounded-4 border-[0.5px] border-[#d7d7d7] bg-white px-16 py-8 text-center text-12"
        style={at > plot.width / 2 ? { right: plot.width - at + 10 } : { left: at + 10 }}
      >
        {series.map(({ color, values }) => (
          <span key={color} className="block" style={{ color }}>
            {values[x]!.toFixed(2)}
          </span>
        ))}
      </p>
    </>
  );
}
