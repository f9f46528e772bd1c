import { expect, test } from 'vitest';
import { readRows } from './readRows';
import { integer, record } from './record';

class Row extends record({ id: integer, score: integer }) {}

test('keeps the record of every row that has not changed, wherever it moved', () => {
  const known = readRows(Row, [
    { id: 1, score: 0 },
    { id: 2, score: 0 },
    { id: 3, score: 0 },
  ]);
  const rows = readRows(
    Row,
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
  const known = readRows(Row, [{ id: 1, score: 0 }]);
  const rows = readRows(Row, [{ id: 1, score: '1' }, null, { id: 2, score: 5 }, { id: 3, score: {} }], known);
  expect(rows).toEqual([known[0], new Row({ id: 2, score: 5 })]);

  expect(() => readRows(Row, [{ id: '4' }])).toThrow('id');
  expect(() => readRows(Row, {})).toThrow('no list');
  expect(readRows(Row, [])).toEqual([]);
});
