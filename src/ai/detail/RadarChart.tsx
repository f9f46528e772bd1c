import { wholePercent } from '../../core/wholePercent';
import { imagePath } from '../../kit/imagePath';
import type { AiRadarAxisEntity } from './AiRadarModelEntity';

/** The drawing is 360 wide, as the screen of a small phone; the picture behind it shows a ring for each mark. */
const [width, height] = [360, 330];
const [x, y, radius] = [width / 2, 168, 119];
const rings = 6;

/** How high something ranks in several respects. The smallest rate lies on the inmost ring, the largest on the outmost. */
export function RadarChart({ axes }: { axes: readonly AiRadarAxisEntity[] }) {
  const rates = axes.map(({ rate }) => rate ?? 0);
  const [min, max] = axes.length ? [Math.min(...rates), Math.max(...rates)] : [0, 0];
  const marks = Array.from({ length: rings }, (_, i) => min + (i * (max - min)) / (rings - 1));

  const reach = (rate: number) => (max === min ? 1 : (1 + ((rate - min) / (max - min)) * (rings - 1)) / rings);
  const place = (i: number, reach: number) => {
    const angle = (i / axes.length) * 2 * Math.PI;
    return [x + Math.sin(angle) * radius * reach, y - Math.cos(angle) * radius * reach] as const;
  };
  const points = rates.map((rate, i) => place(i, reach(rate)));
  return (
    <svg viewBox={`0 0 ${width} ${height}`} className="w-full fill-sub text-13" role="img" aria-label="雷达图">
      <image
        href={imagePath('radar_background.png')}
        x={x - radius}
        y={y - radius}
        width={radius * 2}
        height={radius * 2}
      />
      <polygon points={points.join(' ')} fill="#f65252" fillOpacity={0.4} stroke="#f65252" />
      {points.map(([cx, cy], i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an axis is its place
        <circle key={i} cx={cx} cy={cy} r={4} fill="#f65252" />
      ))}
      {axes.map(({ name }, i) => {
        const [left, top] = place(i, 1.2);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: an axis is its place
          <text key={i} textAnchor="middle" y={top - 2}>
            <tspan x={left}>{name}</tspan>
            <tspan x={left} dy={16}>
              {wholePercent(rates[i]!)}%
            </tspan>
          </text>
        );
      })}
      {marks.map((rate, i) => (
        <text
          // biome-ignore lint/suspicious/noArrayIndexKey: a mark is its place
          key={i}
          x={x}
          y={y + ((i + 1) * radius) / rings}
          textAnchor="middle"
          className="fill-ink text-11"
          stroke="white"
          strokeWidth={3}
          paintOrder="stroke"
        >
          {(rate * 100).toFixed(0)}%
        </text>
      ))}
    </svg>
  );
}
