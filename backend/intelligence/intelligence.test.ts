import { expect, test } from 'vitest';
import { SecretInfoEntity } from '../../src/intelligence/SecretInfoEntity.ts';
import { Backend } from '../Backend.ts';
import { call } from '../call.fixture.ts';

const hour = 3_600_000;
const paid = ['title', 'content', 'image', 'odds'];

test('reports are listed by how their matches stand, and what is locked carries nothing of its text', async () => {
  let now = new Date(2026, 2, 5, 20).getTime();
  const backend = new Backend({ now: () => now });
  const { token } = backend.world.accounts.logIn('13800000001');
  const list = async (type: number) => {
    const { d } = await call(backend, '/info/app-reveal/revealList', { data: { type }, page: 1, pageSize: 999 }, token);
    expect(d.rows.length).toBe(d.total);
    return d.rows.map((row: object) => new SecretInfoEntity(row)) as SecretInfoEntity[];
  };
  const [all, open, over] = [await list(0), await list(1), await list(2)];
  expect(new Set([...open, ...over].map(({ id }) => id))).toEqual(new Set(all.map(({ id }) => id)));
  expect(new Set(all.map(({ id }) => id)).size).toBe(all.length);
  expect(over.every(({ canRead }) => canRead)).toBe(true);
  const locked = open.filter(({ canRead }) => !canRead);
  expect(locked.length).toBeGreaterThan(15);
  for (const report of locked) expect(Object.keys(report).filter(key => paid.includes(key))).toEqual([]);

  const order = { priceId: 505, couponGold: null, couponId: null };
  expect(await call(backend, '/info/app-reveal/order', order, token)).toMatchObject({ c: 200 });
  expect((await list(1)).every(({ canRead, title }) => canRead && title)).toBe(true);
  // The trial is for newcomers, and ends with its day.
  expect(await call(backend, '/info/app-reveal/order', order, token)).toMatchObject({ c: 500 });
  now += 24 * hour;
  expect((await list(1)).some(({ canRead }) => !canRead)).toBe(true);
});
