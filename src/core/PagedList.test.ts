import { observable, runInAction } from 'mobx';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Failure } from './Failure';
import { type How, invalidate, loads } from './Load';
import { PagedList } from './PagedList';

type Row = { id: number; text?: string };
type Question = { page: number; how: How; answer(ids: number[], more?: boolean): void; fail(): void };

let questions: Question[];
const user = observable.box('anna');
const rows = (ids: number[]): Row[] => ids.map(id => ({ id }));

const openList = (options = {}) =>
  new PagedList<Row>(
    (page, how) =>
      new Promise(resolve =>
        questions.push({
          page,
          how,
          answer: (ids, more = ids.length === 2) => resolve({ rows: rows(ids), more, total: null }),
          fail: () => resolve(new Failure()),
        }),
      ),
    options,
  );

const ids = (list: PagedList<Row>) => list.rows.map(row => row.id);

beforeEach(() => {
  questions = [];
  loads.user = () => user.get();
  runInAction(() => user.set('anna'));
});
afterEach(() => {
  loads.user = () => null;
});

test('pages follow one another until the last, whatever could be read of them', async () => {
  const list = openList();
  const first = list.reload();
  expect(list.phase).toBe('loading');
  questions[0]!.answer([1], true);
  expect(await first).toBe(true);
  const second = list.loadMore();
  // A row has moved down from page 1.
  questions[1]!.answer([1, 3]);
  await second;
  expect([ids(list), list.more]).toEqual([[1, 3], true]);
  const third = list.loadMore();
  questions[2]!.answer([4]);
  await third;
  expect([ids(list), list.more, questions.map(({ page }) => page)]).toEqual([[1, 3, 4], false, [1, 2, 3]]);
});

test('a failure keeps the rows, and its page is asked for again', async () => {
  const list = openList();
  const first = list.reload();
  questions[0]!.fail();
  expect([await first, list.phase]).toEqual([false, 'failed']);

  const again = list.reload();
  questions[1]!.answer([1, 2]);
  await again;
  const more = list.loadMore();
  questions[2]!.fail();
  expect([await more, ids(list), list.phase, list.more]).toEqual([false, [1, 2], 'ready', true]);
  void list.loadMore();
  expect(questions[3]!.page).toBe(2);
});

test('a pull overtakes the page that is on its way', async () => {
  const list = openList();
  const first = list.reload();
  questions[0]!.answer([1, 2]);
  await first;
  const more = list.loadMore();
  const pulled = list.reload();
  questions[1]!.answer([3, 4]);
  questions[2]!.answer([5, 6]);
  await Promise.all([more, pulled]);
  expect(ids(list)).toEqual([5, 6]);
});

test.each(['reload', 'renew'] as const)(
  'whoever reaches the end during a %s gets the next page after it',
  async way => {
    const list = openList();
    const first = list.reload();
    questions[0]!.answer([1, 2]);
    await first;
    const again = list[way]();
    const more = [list.loadMore(), list.loadMore()];
    questions[1]!.answer([1, 2]);
    await again;
    await expect.poll(() => questions.length).toBe(3);
    questions[2]!.answer([3]);
    expect(await Promise.all(more)).toEqual([true, true]);
    expect([ids(list), questions.length]).toEqual([[1, 2, 3], 3]);
  },
);

test('no new page is put under old rows: after a purchase all of them come anew', async () => {
  const list = openList({ personal: true });
  const first = list.reload();
  questions[0]!.answer([1, 2]);
  await first;
  invalidate();
  const more = list.loadMore();
  questions[1]!.fail();
  expect([await more, questions.map(({ page }) => page)]).toEqual([false, [1, 1]]);
});

test('an unseen renewal keeps the length of the list and the rows that have not changed', async () => {
  const list = openList();
  const first = list.reload();
  questions[0]!.answer([1, 2]);
  await first;
  const more = list.loadMore();
  questions[1]!.answer([3, 4]);
  await more;
  const before = list.rows;
  // A server that is down is asked for the first page alone.
  const failed = list.renew();
  questions[2]!.fail();
  expect([await failed, questions.length, list.rows]).toEqual([false, 3, before]);
  const renewed = list.renew();
  questions[3]!.answer([0, 1]);
  await vi.waitFor(() => questions[4]!.answer([2, 3]));
  await renewed;
  expect(questions.slice(3).map(({ page, how }) => [page, how.quiet])).toEqual([
    [1, true],
    [2, true],
  ]);
  expect(ids(list)).toEqual([0, 1, 2, 3]);
  expect(list.rows[1]).toBe(before[0]);
});

test('what was asked for somebody who has left is asked anew', async () => {
  const list = openList();
  void list.reload();
  runInAction(() => user.set('bert'));
  questions[0]!.answer([1, 2]);
  await expect.poll(() => questions.length).toBe(2);
  expect(ids(list)).toEqual([]);
});

test.each([
  [true, [], 'loading'],
  [false, [1, 2], 'ready'],
])('another user: a list that is personal: %s', async (personal, left, phase) => {
  const list = openList({ personal });
  const first = list.reload();
  questions[0]!.answer([1, 2]);
  await first;
  expect(list.isDue).toBe(false);
  runInAction(() => user.set('bert'));
  expect([ids(list), list.phase, list.isDue]).toEqual([left, phase, true]);
});
