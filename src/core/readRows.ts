import { log } from './log';
import type { Marked } from './markRows';
import { type Reader, readerOf, type Type } from './record';

type Id = { id?: unknown } | null;

/** The device keeps records as JSON texts. */
const unpack = (row: unknown) => (typeof row === 'string' ? JSON.parse(row) : row);

/**
 * Reads the rows of a list, of the server or of the device. A row that comes as its mark is the known record of that mark,
 * which thus stays the same object, and so does its view. A row that can't be read keeps its known record, or is left out;
 * a list of nothing else fails.
 */
export function readRows<T extends Marked>(type: Type<T>, rows: unknown, known: readonly T[] = []) {
  // Some servers write null for a list in which there is nothing.
  if (rows == null) return [];
  if (!Array.isArray(rows)) throw new TypeError(`${JSON.stringify(rows)?.slice(0, 40)} is no list`);
  const read = readerOf(type);
  const byMark = new Map<unknown, T>(known.map(row => [row.mark, row]));
  let failure: unknown;
  const records = rows.flatMap(json => {
    try {
      return byMark.get(json) ?? read(unpack(json), 'row');
    } catch (error) {
      log('unreadable row', (failure = error));
      return known.find(row => (row as Id)?.id === (json as Id)?.id) ?? [];
    }
  });
  if (failure && !records.length) throw failure;
  return records;
}

/** The rows of a list in the reply of a call, or of one that the device keeps; those that can't be read are left out. */
export const rowsOf =
  <T extends Marked>(type: Type<T>, known?: readonly T[]): Reader<T[]> =>
  rows =>
    readRows(type, rows, known);

/**
 * The same for a list that goes back to the server as the user changes it, such as their channels: a missing one counts as
 * no answer, or an empty one could be saved over what they have.
 */
export const savedRowsOf =
  <T extends Marked>(type: Type<T>): Reader<T[]> =>
  (rows, key) => {
    if (rows == null) throw new TypeError(`${key}: no list`);
    return readRows(type, rows);
  };

/** A page of a longer list. */
export interface RowPage<T> {
  rows: readonly T[];
  /** Whether another page may follow. */
  more: boolean;
  /** How many the whole list has, if the server tells. */
  total: number | null;
}

/** For a list that there is nothing to ask for, such as a guest's. */
export const emptyPage: RowPage<never> = { rows: [], more: false, total: null };

/**
 * The same with a page: a bare list, or one under "rows" that may come with the "total". Another may follow one that has as
 * many rows as were asked for, readable or not. Without that number, only an empty page is the last.
 */
export const pageOf =
  <T extends Marked>(type: Type<T>, pageSize = 1): Reader<RowPage<T>> =>
  reply => {
    const page = Array.isArray(reply) ? { rows: reply } : (reply as { rows?: unknown; total?: unknown } | null);
    const rows = page?.rows ?? [];
    const total = page && 'total' in page && Number.isInteger(page.total) ? (page.total as number) : null;
    return { rows: readRows(type, rows), more: (rows as unknown[]).length >= pageSize, total };
  };
