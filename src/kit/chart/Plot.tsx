import { createContext, type ReactNode, useContext, useLayoutEffect, useRef, useState } from 'react';

type Range = readonly [from: number, to: number];

interface Props {
  height: number;
  /** The room around the plot, for its texts. */
  inset: { left?: number; right?: number; top?: number; bottom?: number };
  /** The values at the ends of both axes. */
  xs: Range;
  ys: Range;
  /** What is drawn, from back to front: `PlotBands`, `PlotGrid`, `PlotTexts`, `PlotLine` and shapes of SVG. */
  drawing: ReactNode;
  /** What lies over it, such as a tooltip. */
  children?: ReactNode;
}

/** The width of the chart and the edges of its plot in pixels, and where values stand in it. */
interface Scale {
  width: number;
  left: number;
  right: number;
  top: number;
  bottom: number;
  x: (value: number) => number;
  y: (value: number) => number;
}

const PlotContext = createContext<Scale | null>(null);

/** The scale of the chart that the component is part of. */
export const usePlot = () => useContext(PlotContext)!;

/** A chart as wide as its parent. Its parts find their places with `usePlot`. */
export function Plot({ height, inset, xs, ys, drawing, children }: Props) {
  const box = useRef<HTMLDivElement>(null);
  const [width, setWidth] = useState(0);

  useLayoutEffect(() => {
    const measure = () => setWidth(box.current!.clientWidth);
    const resized = new ResizeObserver(measure);
    resized.observe(box.current!);
    measure();
    return () => resized.disconnect();
  }, []);

  const [left, right] = [inset.left ?? 0, width - (inset.right ?? 0)];
  const [top, bottom] = [inset.top ?? 0, height - (inset.bottom ?? 0)];
  const scale = { width, left, right, top, bottom, x: scaleOf(xs, [left, right]), y: scaleOf(ys, [bottom, top]) };
  return (
    <div ref={box} className="relative" style={{ height }}>
      {width > 0 && (
        <PlotContext value={scale}>
          <svg width={width} height={height} className="block overflow-visible" aria-hidden>
            {drawing}
          </svg>
          {children}
        </PlotContext>
      )}
    </div>
  );
}

/** A single value stands in the middle. */
const scaleOf =
  ([from, to]: Range, [start, end]: Range) =>
  (value: number) =>
    start + (to === from ? 0.5 : (value - from) / (to - from)) * (end - start);

/** Upright bands of two greys behind the plot. */
export function PlotBands({ count }: { count: number }) {
  const { left, right, top, bottom } = usePlot();
  const width = (right - left) / count;
  return Array.from({ length: count }, (_, i) => (
    <rect
      // biome-ignore lint/suspicious/noArrayIndexKey: a band is its place
      key={i}
      x={left + i * width}
      y={top}
      width={width}
      height={bottom - top}
      fill={i % 2 ? '#fbfbfb' : '#f7f7f7'}
    />
  ));
}

/** Dashed lines across the plot at these values, and a whole one along its bottom unless it has none. */
export function PlotGrid({ ys, hasBase = true }: { ys: readonly number[]; hasBase?: boolean }) {
  const { left, right, bottom, y } = usePlot();
  return (
    <g stroke="#d7d7d7">
      {ys.map(value => (
        <line key={value} x1={left} x2={right} y1={y(value)} y2={y(value)} strokeDasharray="3 3" />
      ))}
      {hasBase && <line x1={left} x2={right} y1={bottom} y2={bottom} />}
    </g>
  );
}

interface TextsProps {
  /** Beside which edge they stand. */
  side: 'left' | 'right' | 'bottom';
  texts: readonly { at: number; text: string }[];
  gap?: number;
}

/** The texts of an axis. */
export function PlotTexts({ side, texts, gap = 9 }: TextsProps) {
  const { left, right, bottom, x, y } = usePlot();
  const places = {
    left: (at: number) => ({ x: left - gap, y: y(at), textAnchor: 'end', dominantBaseline: 'central' }) as const,
    right: (at: number) => ({ x: right + gap, y: y(at), textAnchor: 'start', dominantBaseline: 'central' }) as const,
    bottom: (at: number) => ({ x: x(at), y: bottom + gap, textAnchor: 'middle', dominantBaseline: 'hanging' }) as const,
  };
  return texts.map(({ at, text }) => (
    <text key={at} {...places[side](at)} className="fill-sub text-12">
      {text}
    </text>
  ));
}
