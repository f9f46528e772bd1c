import { decimal } from '../../core/text';
import type { AiLineModelEntity } from './AiLineModelEntity';
import { SamplesChart } from './SamplesChart';

const charts = [
  { name: '主水', field: 's', color: '#e0402d' },
  { name: '让', field: 'line', color: '#666666' },
  { name: '客水', field: 'f', color: '#2766d6' },
] as const;

const left = 54;

/** The handicap and the prices of both sides, each in a chart of its own over the same times. */
export function HandicapCharts({ line }: { line: AiLineModelEntity }) {
  const samples = line.list ?? [];
  return charts.map(({ name, field, color }) => {
    const values = samples.map(sample => sample[field] ?? 0);
    const [first] = values;
    const ys = values.length ? ([Math.min(...values), Math.max(...values)] as const) : ([0, 1] as const);
    return (
      <div key={name} className="relative">
        <SamplesChart
          samples={samples}
          series={[{ color, values }]}
          height={66}
          ys={ys}
          left={left}
          grid={field === 'line' ? [...new Set(ys)] : []}
          hasTimes={field === 'f'}
        />
        <p className="absolute top-32 left-0 text-center text-12 text-faint" style={{ width: left }}>
          {name}
          <br />
          {first !== undefined && (field === 'line' ? decimal(first) : first.toFixed(1))}
        </p>
      </div>
    );
  });
}
