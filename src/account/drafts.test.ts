import { expect, test } from 'vitest';
import { LocalStore } from '../server/LocalStore';
import { LoginAuth } from '../server/LoginAuth';
import { drafts } from './drafts';

const logIn = (userId: string) => (LocalStore.loginAuth = new LoginAuth({ userId }));

test('a guest takes what they have written into the login, and nobody sees what another user has written', () => {
  drafts.write('news 1', '好球');
  drafts.write('news 2', '可惜');
  logIn('1');
  expect(drafts.read('news 1')).toBe('好球');
  drafts.write('news 1', '好球！');
  logIn('2');
  expect([drafts.read('news 1'), drafts.read('news 2')]).toEqual(['', '可惜']);
  drafts.write('news 2', '');
  logIn('1');
  expect([drafts.read('news 1'), drafts.read('news 2')]).toEqual(['好球！', '']);
});

test('whoever goes on writing after the login has ended leaves nothing to the next user', () => {
  logIn('1');
  drafts.write('news 3', '好');
  LocalStore.loginAuth = null;
  drafts.write('news 3', '好球', '1');
  expect(drafts.read('news 3')).toBe('');
  logIn('2');
  expect(drafts.read('news 3')).toBe('');
  logIn('1');
  expect(drafts.read('news 3')).toBe('好球');
});

test('what is being sent is not offered again, unless that fails', async () => {
  drafts.write('news 2', '好球');
  const sending = (isSent: boolean, meanwhile = () => {}) =>
    drafts.send('news 2', async () => {
      expect(drafts.read('news 2')).toBe('');
      meanwhile();
      return isSent;
    });
  await sending(false);
  expect(drafts.read('news 2')).toBe('好球');
  await sending(true, () => drafts.write('news 2', '再来一个'));
  expect(drafts.read('news 2')).toBe('再来一个');
  await sending(true);
  expect(drafts.read('news 2')).toBe('');
});

test('of two texts on their way from one place, the first takes nothing of the second with it', async () => {
  const send = (text: string) => {
    drafts.write('news 4', text);
    let end = (_: boolean) => {};
    const sending = drafts.send('news 4', () => new Promise(resolve => (end = resolve)));
    return { sending, end };
  };
  for (const isSent of [true, false]) {
    const [first, second] = [send('好球'), send('可惜')];
    first.end(isSent);
    await first.sending;
    expect(drafts.read('news 4')).toBe('');
    second.end(false);
    await second.sending;
    expect(drafts.read('news 4')).toBe('可惜');
  }
});
