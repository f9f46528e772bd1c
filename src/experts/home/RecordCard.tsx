import type { ReactNode } from 'react';
import { Card } from '../../kit/Card';

interface Props {
  title: string;
  /** Three values with what they stand for. */
  figures: readonly (readonly [value: string, label: string])[];
  /** The stamps of what has ended, the newest first. */
  results: readonly { key: number; stamp: ReactNode; onTap: () => void }[];
}

/** How an expert has done: three figures over the single results. */
export const RecordCard = ({ title, figures, results }: Props) => (
  <Card className="mx-8 mt-8 shrink-0 p-16">
    <h2 className="font-semibold text-16">{title}</h2>
    <dl className="mt-12 grid grid-cols-3 gap-8">
      {figures.map(([value, label]) => (
        <div
          key={label}
          className="flex h-66 flex-col-reverse items-center justify-center gap-4 rounded-5 bg-[#f5f7fa]"
        >
          <dt className="text-12">{label}</dt>
          <dd className="font-medium text-16 text-brand">{value}</dd>
        </div>
      ))}
    </dl>
    <ul className="hide-bar -mx-16 mt-12 flex gap-8 overflow-x-auto px-16">
      {results.map(({ key, stamp, onTap }) => (
        <li key={key} className="shrink-0">
          <button type="button" className="block h-40 rotate-30" onClick={onTap}>
            {stamp}
          </button>
        </li>
      ))}
    </ul>
  </Card>
);
