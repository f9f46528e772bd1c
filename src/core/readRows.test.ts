import { expect, test } from 'vitest';
import { markRows } from './markRows';
import { emptyPage, pageOf, readRows, rowsOf, savedRowsOf } from './readRows';
import { integer, record } from './record';

class Row extends record({ id: integer, score: integer }) {}

const read = (rows: readonly unknown[], known: readonly Row[] = []) =>
  readRows(
    Row,
    markRows(
      rows,
      known.map(row => row.mark),
    ),
    known,
  );

test('keeps the record of every row that has not changed, wherever it moved', () => {
  const known = read([
    { id: 1, score: 0 },
    { id: 2, score: 0 },
    { id: 3, score: 0 },
  ]);
  const rows = read(
    [
      { id: 3, score: 0 },
      { id: 1, score: 1 },
      { id: 4, score: 0 },
    ],
    known,
  );

  expect(rows.map(row => row.toJson())).toEqual([
    { id: 3, score: 0 },
    { id: 1, score: 1 },
    { id: 4, score: 0 },
  ]);
  expect(rows.map(row => known.indexOf(row))).toEqual([2, -1, -1]);
});

test('leaves out a row that nobody can read, or keeps what was known of it', () => {
  const known = read([{ id: 1, score: 0 }]);
  const rows = read([{ id: 1, score: '1' }, null, 7, { id: 2, score: 5 }, { id: 3, score: {} }], known);
  expect(rows.map(row => row.toJson())).toEqual([
    { id: 1, score: 0 },
    { id: 2, score: 5 },
  ]);
  expect(rows[0]).toBe(known[0]);

  expect(() => read([{ id: '4' }])).toThrow('id');
  expect(() => readRows(Row, {})).toThrow('no list');
  expect(read([])).toEqual([]);
});

test.each([null, undefined])(
  '%s for a list says that there is nothing in it, but never that the user has nothing',
  none => {
    expect(rowsOf(Row)(none, 'list')).toEqual([]);
    expect(pageOf(Row)(none, 'page')).toEqual(emptyPage);
    expect(pageOf(Row)({ rows: none, total: none }, 'page')).toEqual(emptyPage);
    expect(() => savedRowsOf(Row)(none, 'list')).toThrow('no list');
    expect(savedRowsOf(Row)([], 'list')).toEqual([]);
  },
);

test.each([
  ['a full page', { rows: [{ id: 1 }, { id: 2 }] }, 2, true],
  ['a full one that can’t be read whole', [{ id: 1 }, { id: '2' }], 2, true],
  ['one that is not full', [{ id: 1 }], 2, false],
  ['one of nobody knows how many', [{ id: 1 }], undefined, true],
  ['an empty one', { rows: null }, undefined, false],
])('whether another page may follow %s', (_, page, size, more) => {
  expect(pageOf(Row, size)(page, 'page').more).toBe(more);
});
