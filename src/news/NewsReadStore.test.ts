import { expect, test } from 'vitest';
import { LocalStore } from '../server/LocalStore';
import { LoginAuth } from '../server/LoginAuth';
import { NewsReadStore } from './NewsReadStore';

const logIn = (userId: string) => void (LocalStore.loginAuth = new LoginAuth({ userId }));

test('what a guest has read goes along into the login, but not to the next user', () => {
  NewsReadStore.readNews('1');
  logIn('a');
  NewsReadStore.readNews('2');
  LocalStore.loginAuth = null;
  logIn('a');
  expect(NewsReadStore.readedNews()).toEqual([1, 2]);
  logIn('b');
  expect([NewsReadStore.readedNews(), NewsReadStore.hasReadedNews('1')]).toEqual([[], false]);
});
