import { useState } from 'react';
import type { AiLineModelEntity } from './AiLineModelEntity';
import { SamplesChart } from './SamplesChart';

const outcomes = [
  { name: '胜', field: 's', color: '#e0402d' },
  { name: '平', field: 'p', color: '#666666' },
  { name: '负', field: 'f', color: '#2766d6' },
] as const;

type Field = (typeof outcomes)[number]['field'];

/** The marks of an axis that begins with 0, a fifth of the server's limit apart. */
function marksUpTo(top: number, limit: number | null) {
  const step = (limit ?? 10) / 5;
  if (!(step > 0) || top / step > 50) return [];
  return Array.from({ length: Math.floor(top / step + 1e-9) + 1 }, (_, i) => i * step);
}

/** With one decimal, and more on a short axis. */
const writeMark = (value: number, top: number) =>
  value.toFixed(top >= 1 || top <= 0 ? 1 : 1 + Math.ceil(-Math.log10(top))).replace(/\.0$/, '');

/** What was asked for each outcome, any of which can be hidden. */
export function OutcomeChart({ line }: { line: AiLineModelEntity }) {
  const [hidden, setHidden] = useState<readonly Field[]>([]);
  const samples = line.list ?? [];
  const series = outcomes
    .filter(({ field }) => !hidden.includes(field))
    .map(({ field, color }) => ({ color, values: samples.map(sample => sample[field] ?? 0) }));
  const top = Math.max(0, ...series.flatMap(({ values }) => values));
  const marks = marksUpTo(top, line.max);

  const toggle = (field: Field) =>
    setHidden(hidden.includes(field) ? hidden.filter(other => other !== field) : [...hidden, field]);
  return (
    <>
      <SamplesChart
        samples={samples}
        series={series}
        height={190}
        ys={[0, top || 1]}
        left={44}
        texts={marks.map(at => ({ at, text: writeMark(at, top) }))}
        grid={marks}
        hasTimes
        hasGuide
      />
      <div className="flex flex-col gap-12 px-16 pt-52">
        {outcomes.map(({ name, field, color }) => (
          <button
            key={field}
            type="button"
            role="switch"
            aria-checked={!hidden.includes(field)}
            aria-label={name}
            className="flex h-40 items-center gap-12 text-left"
            onClick={() => toggle(field)}
          >
            <span
              className="grid size-24 shrink-0 place-items-center rounded-4 text-12 text-white"
              style={{ background: color }}
            >
              {name}
            </span>
            <span className="min-w-0 flex-1 truncate">{line[field]}</span>
            <span className="size-16 shrink-0 rounded-full border p-1" style={{ borderColor: color }}>
              {!hidden.includes(field) && <i className="block size-12 rounded-full" style={{ background: color }} />}
            </span>
          </button>
        ))}
      </div>
    </>
  );
}
