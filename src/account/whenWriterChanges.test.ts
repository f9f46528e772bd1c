import { expect, test } from 'vitest';
import { LocalStore } from '../server/LocalStore';
import { LoginAuth } from '../server/LoginAuth';
import { whenWriterChanges } from './whenWriterChanges';

const logIn = (userId: string) => void (LocalStore.loginAuth = userId ? new LoginAuth({ userId }) : null);

test.each([
  [['', 'a'], 0],
  [['a', '', 'a'], 0],
  [['a', ''], 0],
  [['a', '', 'b'], 1],
  [['a', 'b', '', 'a'], 2],
])('what is written goes on with its writer: %j', (users, changes) => {
  logIn(users[0]!);
  const closing = new AbortController();
  let forgotten = 0;
  const writer = whenWriterChanges(() => forgotten++, closing.signal);
  users.forEach(logIn);
  expect([forgotten, writer()]).toEqual([changes, users.findLast(Boolean)]);
  closing.abort();
  logIn('c');
  expect(forgotten).toBe(changes);
});
