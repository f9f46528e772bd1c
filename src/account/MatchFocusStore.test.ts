import { autorun } from 'mobx';
import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../backend/inProcess';
import { LocalStore } from '../server/LocalStore';
import { LoginAuth } from '../server/LoginAuth';
import { MatchFocusStore } from './MatchFocusStore';

const update = '/user/usr-do/matchFocusUpdate';
const list = '/user/usr-do/matchFocusList';

let backend: ReturnType<typeof answerInProcess>;
let store: MatchFocusStore;

const logIn = (phone: string) => (LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn(phone)));

beforeEach(async () => {
  backend = answerInProcess();
  logIn('13800000001');
  store = new MatchFocusStore(2);
  for (const id of [3, 2, 1]) await store.focus(id);
  await store.list.reload();
  expect(store.ids).toEqual([1, 2, 3]);
});

test('keeps the matches of the sports apart', async () => {
  const football = new MatchFocusStore(1);
  await football.focus(9);
  await Promise.all([football.list.reload(), store.list.reload()]);
  expect([football.ids, store.ids]).toEqual([[9], [1, 2, 3]]);
});

test.each([
  { type: 1, trouble: { code: 500 }, isDone: false },
  { type: 1, trouble: { code: 500, status: 502 }, isDone: false },
  { type: 1, trouble: { status: 502 }, isDone: true },
  { type: 2, trouble: { code: 500 }, isDone: false },
  { type: 2, trouble: { code: 500, status: 502 }, isDone: false },
  { type: 2, trouble: { status: 502 }, isDone: true },
])('a star shows what the server has in the end, and in football the choice until then: %o', async options => {
  const { type, trouble, isDone } = options;
  const store = new MatchFocusStore(type);
  await store.focus(2);
  backend.trouble.always(update, trouble);
  const choices = [store.focus(4), store.unFocus(2)];
  const shown = () => [store.isFocus(4), store.isFocus(2), store.isBusy(4)];
  expect(shown()).toEqual(type === 1 ? [true, false, false] : [false, true, true]);
  expect(await Promise.all(choices)).toEqual([isDone, isDone]);
  expect(shown()).toEqual([isDone, !isDone, false]);
});

test.each([
  { code: 500 },
  { status: 502 },
  { body: '{"c":500,"d":{"list":[]}}' },
  { edit: () => ({ list: [1, 'x'] }) },
])('keeps the matches when a reload fails with %o', async trouble => {
  backend.trouble.next(list, trouble);
  await store.list.reload();
  expect(store.ids).toEqual([1, 2, 3]);
});

test.each([null, { list: null }])('%j is no match', async answer => {
  backend.trouble.next(list, { edit: () => answer });
  await store.list.reload();
  expect(store.ids).toEqual([]);
});

test('the last of two quick taps counts', async () => {
  const store = new MatchFocusStore(1);
  backend.trouble.next(update, { delay: 20 });
  const follow = store.focus(4);
  const unfollow = store.unFocus(4);
  expect(store.isFocus(4)).toBe(false);
  await unfollow;
  await follow;
  expect(store.isFocus(4)).toBe(false);
});

test('a list from before a change does not undo it', async () => {
  backend.trouble.next(list, { delay: 20 });
  const reload = store.list.reload();
  await store.focus(4);
  await reload;
  expect(store.ids).toEqual([4, 1, 2, 3]);
});

test('drops what was asked for another user', async () => {
  backend.trouble.next(list, { delay: 20 });
  backend.trouble.next(update, { delay: 20 });
  const answers = [store.list.reload(), store.focus(4)];
  logIn('13800000002');
  await Promise.all(answers);
  expect([store.ids, store.isFocus(4)]).toEqual([[], false]);
});

test('tells only those who asked for the match that changes', async () => {
  const drawn = vi.fn();
  const stop = autorun(() => drawn(store.isFocus(2)));
  await store.focus(4);
  await store.list.reload();
  expect(drawn).toHaveBeenCalledTimes(1);
  await store.unFocus(2);
  expect(drawn).toHaveBeenLastCalledWith(false);
  stop();
});
