import { log } from './log';

interface Row {
  agreesWith(json: unknown): boolean;
}

type Id = { id?: unknown } | null;

/**
 * Reads the rows of a list, keeping the known record of each row that has not changed, so that its view stays too.
 * A row that can't be read keeps its known record, or is left out; a list of nothing else fails.
 */
export function readRows<T extends Row>(Type: new (json: unknown) => T, rows: unknown, known: readonly T[] = []) {
  if (!Array.isArray(rows)) throw new TypeError(`${JSON.stringify(rows)?.slice(0, 40)} is no list`);
  const byId = new Map(known.map(row => [(row as Id)?.id, row]));
  let failure: unknown;
  const records = rows.flatMap(json => {
    const row = byId.get((json as Id)?.id);
    try {
      return row?.agreesWith(json) ? row : new Type(json);
    } catch (error) {
      log('unreadable row', (failure = error));
      return row ?? [];
    }
  });
  if (failure && !records.length) throw failure;
  return records;
}
