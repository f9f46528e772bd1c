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
