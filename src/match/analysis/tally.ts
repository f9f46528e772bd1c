/** How a team has done in some respect. */
export interface Figure {
  label?: string;
  value: string;
  /** What the value comes from. */
  note: string;
}

/** Their numbers and words. */
export type Outcomes = readonly (readonly [code: number, word: string])[];

/** How often each outcome has come, and the share of the first. Rows with none of them don't count. */
export function tally<Row>(
  label: string,
  rows: readonly Row[],
  outcomeOf: (row: Row) => number | null,
  outcomes: Outcomes,
): Figure {
  const times = outcomes.map(([code]) => rows.filter(row => outcomeOf(row) === code).length);
  const sum = times.reduce((sum, count) => sum + count, 0);
  const percent = sum && Math.round((times[0]! / sum) * 100);
  return { label, value: `${percent}%`, note: outcomes.map(([, word], i) => `${times[i]}${word}`).join('') };
}
