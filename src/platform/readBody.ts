import { type Marked, markRows } from '../core/markRows';

/** A list with more rows than this shows the first ones before the others are read. */
const long = 100;
const firstCount = 30;

interface BodyOptions {
  /** The marks of the rows that the caller has of a list: it gets only the others. */
  known?: readonly (number | undefined)[] | undefined;
  /** Gets the first rows of a long list ahead. The answer then waits until that has ended, and counts them as known. */
  showFirst?: ((rows: unknown[]) => Promise<void>) | undefined;
}

/** What the JSON of an answer holds; its text if it is none. */
export async function readBody(text: string, { known, showFirst }: BodyOptions): Promise<unknown> {
  const body = parse(text);
  if (!known || !Array.isArray(body?.d)) return body;
  if (!showFirst || body.d.length <= long) return { ...body, d: markRows(body.d, known) };
  const first = markRows(body.d.slice(0, firstCount), known);
  const shown = showFirst(first);
  const rows = markRows(body.d, [...known, ...first.map(row => (row as Marked | null)?.mark)]);
  await shown;
  return { ...body, d: rows };
}

function parse(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
