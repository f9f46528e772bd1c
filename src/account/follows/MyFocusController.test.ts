import { beforeEach, expect, test } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { PersonFocus } from '../PersonFocus';
import { MyFocusController } from './MyFocusController';

/** Readers who have no account. */
const idsOf = (count: number, first = 300_000) => Array.from({ length: count }, (_, i) => String(first + i));

let backend: ReturnType<typeof answerInProcess>;
let people: MyFocusController['people'];
let visit: MyFocusController['visit'];

beforeEach(async () => {
  backend = answerInProcess();
  const { accounts } = backend.world;
  LocalStore.loginAuth = new LoginAuth(accounts.logIn('13800000001'));
  for (const id of idsOf(50)) accounts.find(LocalStore.loginAuth.token!)!.people.add(id);
  ({ people, visit } = new MyFocusController());
  await people.look();
});

const listed = () => people.rows.map(({ userId }) => userId);

test.each([3, 15, 20])('who leaves %i people keeps their rows, and skips nobody further down', async count => {
  await people.loadMore();
  const left = listed().slice(0, count);
  for (const userId of left) await PersonFocus.unFocus({ userId });
  while (people.more) expect(await people.loadMore()).toBe(true);
  expect(listed()).toEqual(idsOf(50).reverse());
});

test('a follow on another page shows on return, and only that makes the list come anew', async () => {
  const leave = visit();
  const [gone] = listed();
  await PersonFocus.unFocus({ userId: gone });
  leave();
  visit()();
  expect(listed()[0]).toBe(gone);
  await PersonFocus.focus({ userId: '300077' });
  backend.trouble.next('/user/app-user-focus/my', { code: 500 });
  visit()();
  await people.renew();
  // What is on its way was asked for before the next follow.
  backend.trouble.next('/user/app-user-focus/my', { delay: 50 });
  visit()();
  await PersonFocus.focus({ userId: '300078' });
  visit();
  await expect.poll(() => listed().slice(0, 3)).toEqual(['300078', '300077', '300048']);
});
