import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../backend/inProcess';
import { loads } from '../core/Load';
import { ToastUtils } from '../core/ToastUtils';
import { LocalStore } from '../server/LocalStore';
import { LoginAuth } from '../server/LoginAuth';
import { Inbox } from './Inbox';
import type { SystemMsgEntity } from './MessageEntity';
import { letterCalls } from './messageCalls';
import { unread } from './unread';

const read = '/info/info-user-letter-do/add';

let backend: ReturnType<typeof answerInProcess>;
let inbox: Inbox<SystemMsgEntity>;

beforeEach(async () => {
  backend = answerInProcess();
  loads.user = () => LocalStore.loginAuth?.userId;
  // Somebody with many letters.
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13800000088'));
  inbox = new Inbox(letterCalls, unread.letters);
  await Promise.all([inbox.list.reload(), unread.letters.reload(), unread.interactions.reload()]);
});

const dots = () => inbox.list.rows.filter(inbox.isUnread).length;

test('a letter that is opened loses its dot once the server knows, and the count follows', async () => {
  const count = inbox.unreadCount;
  const [refused, letter] = inbox.list.rows;
  backend.trouble.next(read, { code: 500 });
  inbox.open(refused!);
  inbox.open(letter!);
  await vi.waitFor(() => expect(inbox.unreadCount).toBe(count - 1));
  expect([inbox.isUnread(refused!), inbox.isUnread(letter!)]).toEqual([true, false]);
});

test('all count as read at once, until the server refuses', async () => {
  const count = inbox.unreadCount;
  const told = vi.spyOn(ToastUtils, 'show');
  backend.trouble.next(read, { status: 502 });
  const cleared = inbox.clear();
  expect([dots(), inbox.unreadCount]).toEqual([0, 0]);
  await cleared;
  expect([dots(), inbox.unreadCount, told.mock.calls]).toEqual([20, count, [['操作失败，请稍后再试']]]);

  await inbox.clear();
  expect([dots(), inbox.unreadCount]).toEqual([0, 0]);
  await unread.letters.look();
  expect([inbox.unreadCount, unread.interactions.value]).toEqual([0, expect.any(Number)]);
  expect(unread.interactions.value).toBeGreaterThan(0);
});

test('messages that are still on their way when all are marked as read come without their dots', async () => {
  inbox = new Inbox(letterCalls, unread.letters);
  backend.trouble.next('/info/info-user-letter-do/list', { delay: 60 });
  void inbox.list.look();
  await inbox.clear();
  await inbox.list.look();
  expect([inbox.list.rows.length, dots()]).toEqual([20, 0]);
});

test('what somebody has read is new to the next user', async () => {
  await inbox.clear();
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13900000088'));
  await inbox.list.reload();
  expect(dots()).toBe(20);
});

test('a letter without an id never marks all of them', async () => {
  backend.trouble.next('/info/info-user-letter-do/list', { row: { id: null } });
  await inbox.list.reload();
  inbox.open(inbox.list.rows[0]!);
  await unread.letters.reload();
  expect(inbox.unreadCount).toBeGreaterThan(100);
});
