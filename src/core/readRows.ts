import { log } from './log';
import type { Marked } from './markRows';

type Id = { id?: unknown } | null;

/**
 * Reads the rows of a list. A row that comes as its mark is the known record of that mark, which thus stays the same
 * object, and so does its view. A row that can't be read keeps its known record, or is left out; a list of nothing else
 * fails.
 */
export function readRows<T extends Marked>(Type: new (json: unknown) => T, rows: unknown, known: readonly T[] = []) {
  if (!Array.isArray(rows)) throw new TypeError(`${JSON.stringify(rows)?.slice(0, 40)} is no list`);
  const byMark = new Map<unknown, T>(known.map(row => [row.mark, row]));
  let failure: unknown;
  const records = rows.flatMap(json => {
    try {
      return byMark.get(json) ?? new Type(json);
    } catch (error) {
      log('unreadable row', (failure = error));
      return known.find(row => (row as Id)?.id === (json as Id)?.id) ?? [];
    }
  });
  if (failure && !records.length) throw failure;
  return records;
}
