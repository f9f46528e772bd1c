import { expect, test, vi } from 'vitest';
import { rowsOf } from '../core/readRows';
import { integer, object, record, text, truth } from '../core/record';
import { deviceStorage } from './deviceStorage';
import { preferences } from './preferences';
import { json, stored, texts } from './stored';

class League extends record({ id: integer, name: text }) {}

const values = stored({
  agreed: truth,
  time: integer,
  path: text,
  ids: texts,
  league: json(League),
  closed: json(object),
  recent: rowsOf(League),
});

/** The storage of a browser: its items are its own keys. */
const storage = (setItem = (store: Record<string, string>, key: string, value: string) => void (store[key] = value)) =>
  Object.create({
    getItem(this: Record<string, string>, key: string) {
      return this[key] ?? null;
    },
    setItem(this: Record<string, string>, key: string, value: string) {
      setItem(this, key, value);
    },
    removeItem(this: Record<string, string>, key: string) {
      delete this[key];
    },
  });

test('every kind of value lasts until it is removed', () => {
  const phone = storage();
  preferences.open(phone);
  const all = { agreed: true, time: 5, path: '', ids: ['7'], league: new League({ id: 1 }), closed: { '/home': 'a' } };
  Object.assign(values, all, { recent: [new League({ id: 2 })] });
  expect({ ...phone }).toMatchObject({
    'morvane.ids': '["7"]',
    'morvane.league': String.raw`"{\"id\":1,\"name\":null}"`,
    'morvane.recent': String.raw`["{\"id\":2,\"name\":null}"]`,
  });

  preferences.open(null);
  expect(values.time).toBeNull();
  preferences.open(phone);
  expect(values).toMatchObject(all);
  expect(values.recent?.map(league => league.id)).toEqual([2]);
  expect(values.league).toBe(values.league);

  values.league = null;
  preferences.open(phone);
  expect(values.league).toBeNull();
});

test.each(['{', '"{"', '5.5', 'null', '"[]"', '{"a":1}', '"{\\"id\\":\\"x\\"}"', '["{"]'])(
  'a stored value %s that nobody can read counts as absent',
  value => {
    const phone = storage();
    for (const key of ['agreed', 'time', 'league', 'recent']) phone[`morvane.${key}`] = value;
    preferences.open(phone);
    expect([values.agreed, values.time, values.league, values.recent]).toEqual([null, null, null, null]);
  },
);

test('a row that nobody can read is left out', () => {
  preferences.set('recent', ['{"id":1}', '{"id":"x"}', '{"id":3}']);
  expect(values.recent?.map(league => league.id)).toEqual([1, 3]);
});

test('a store that is full or does not open costs nothing but its memory', async () => {
  const full = storage(() => {
    throw new Error('full');
  });
  for (const phone of [full, undefined]) {
    vi.stubGlobal('localStorage', phone);
    preferences.open(await deviceStorage());
    expect(values.agreed).toBeNull();
    values.agreed = true;
    expect(values.agreed).toBe(true);
  }
});
