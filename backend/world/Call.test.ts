import { expect, test } from 'vitest';
import { Call, Params } from './Call.ts';
import { paged } from './paging.ts';
import { World } from './World.ts';

test('reads what calls send, and refuses anything else', () => {
  const params = new Params({ gold: 7.5, stage: null, planId: '12', data: { searchType: 1 }, list: [1] });
  expect(params.real('gold')).toBe(7.5);
  expect(params.integerOrNull('stage')).toBeNull();
  expect(params.digits('planId')).toBe(12);
  expect(params.object('data').integer('searchType')).toBe(1);
  // An id that stands alone travels as its digits.
  expect(new Params('177120011').digits()).toBe(177120011);

  const wrong = [
    () => params.integer('gold'),
    () => params.integerOrNull('gold'),
    () => params.real('planId'),
    () => params.real('none'),
    () => params.digits('gold'),
    () => params.object('list'),
    () => params.object('stage'),
    () => new Params({}).digits(),
    () => new Params(undefined).digits(),
    () => new Params('1e3').digits(),
  ];
  for (const read of wrong) expect(read).toThrow(expect.objectContaining({ code: 400 }));
});

test('takes nobody for a guest whose login has expired', () => {
  const world = new World();
  const { token } = world.accounts.logIn('13800000001');
  const userOf = (authorization?: string) => new Call(world, { authorization }).user?.phone;
  expect([userOf(token), userOf()]).toEqual(['13800000001', undefined]);
  world.accounts.expire();
  expect(() => userOf(token)).toThrow(expect.objectContaining({ code: 401 }));
});

test('cuts a list into pages', () => {
  const page = (page: number, pageSize = 2) => paged(new Params({ page, pageSize }), [1, 2, 3], row => row * 10);
  expect([page(1), page(2), page(3)]).toEqual([
    { rows: [10, 20], total: 3 },
    { rows: [30], total: 3 },
    { rows: [], total: 3 },
  ]);
  expect(() => page(0)).toThrow();
  expect(() => page(1, -1)).toThrow();
});
