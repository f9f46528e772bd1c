import { beforeEach, expect, type Mock, test, vi } from 'vitest';
import { answerInProcess } from '../../backend/inProcess';
import { ToastUtils } from '../core/ToastUtils';
import { ApiClient, type PostOptions } from './ApiClient';
import { upload } from './ask';
import { LocalStore } from './LocalStore';
import { LoginAuth } from './LoginAuth';
import { demands } from './ResponseInterceptor';

const profile = '/user/usr-do/userInfo';
const login = '/user/usr-do/login';

let backend: ReturnType<typeof answerInProcess>;
let renewals: Mock;
let demanded: string[];

const logIn = (phone: string) => (LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn(phone)));

/** Asks whose login the call carries: gives the number, or the code of a refusal. */
async function ask(options?: PostOptions) {
  const { c, d } = await ApiClient.post(profile, options);
  return c === 200 ? (d as { phone: string }).phone : c;
}

beforeEach(() => {
  backend = answerInProcess();
  renewals = vi.spyOn(backend.answers, login) as Mock;
  demanded = [];
  for (const name of ['logIn', 'logOut', 'verifyName'] as const) {
    demands[name] = () => {
      demanded.push(name);
      if (name === 'logOut') LocalStore.loginAuth = null;
    };
  }
  logIn('13800000001');
});

test('renews an expired login once for all the calls that it stopped', async () => {
  const { token, ...rest } = LocalStore.loginAuth!.toJson();
  backend.world.accounts.expire();
  const replies = await Promise.all(Array.from({ length: 10 }, () => ask()));

  expect(new Set(replies)).toEqual(new Set(['13800000001']));
  expect(renewals).toHaveBeenCalledTimes(1);
  expect(LocalStore.loginAuth).toMatchObject(rest);
  expect(LocalStore.loginAuth!.token).not.toBe(token);
  expect(demanded).toEqual([]);
});

test.each([
  ['a refusal', { code: 500 }],
  ['no new token', { edit: (record: object) => ({ ...record, token: '' }) }],
  ['no record', { edit: () => null }],
])('%s instead of a renewal logs out and asks for a login once', async (_, trouble) => {
  backend.world.accounts.expire();
  backend.trouble.always(login, trouble);
  expect(await Promise.all([ask(), ask(), ask()])).toEqual([401, 401, 401]);
  expect(demanded).toEqual(['logOut', 'logIn']);
  expect(await ask()).toBe(401);
  expect(demanded).toEqual(['logOut', 'logIn', 'logIn']);
});

test('a renewal that gets no answer fails the call and leaves the user logged in', async () => {
  backend.world.accounts.expire();
  backend.trouble.next(login, { status: 502 });
  await expect(ask()).rejects.toThrow('502');
  expect(demanded).toEqual([]);
  expect(await ask()).toBe('13800000001');
});

test('keeps what a reply says out of the log', async () => {
  const log = vi.spyOn(console, 'debug');
  backend.trouble.next(profile, { status: 502, body: '{"token":"secret"}' });
  await expect(ask()).rejects.toThrow('502');
  expect(log).toHaveBeenCalled();
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
});

test('a call that is refused again goes back to its caller', async () => {
  backend.trouble.always(profile, { code: 401 });
  expect(await ask()).toBe(401);
  expect(renewals).toHaveBeenCalledTimes(1);
  expect(demanded).toEqual([]);
});

test.each([
  ['renewed', 'nobody', null],
  ['renewed', 'somebody else', '13800000002'],
  ['refused', 'nobody', null],
  ['refused', 'somebody else', '13800000002'],
])('a login that is %s when %s is logged in any more changes nothing', async (outcome, _, phone) => {
  backend.world.accounts.expire();
  const renew = backend.answers[login]!;
  let current: LoginAuth | null = null;
  backend.answers[login] = (...call) => {
    const record = renew(...call);
    LocalStore.loginAuth = phone ? logIn(phone) : null;
    current = LocalStore.loginAuth;
    return outcome === 'renewed' ? record : null;
  };
  expect(await ask()).toBe(401);
  expect(LocalStore.loginAuth).toBe(current);
  expect(demanded).toEqual([]);
});

test('the replay keeps the options of the call and shows only its own text', async () => {
  const toast = vi.spyOn(ToastUtils, 'show');
  for (const [options, shown] of [
    [{ showToast: false }, 0],
    [{}, 1],
  ] as const) {
    backend.trouble.next(profile, { code: 401, text: '登录已过期' });
    backend.trouble.next(profile, { code: 500, text: '欢迎回来' });
    expect(await ask(options)).toBe(500);
    expect(toast).toHaveBeenCalledTimes(shown);
  }
  expect(toast).toHaveBeenCalledWith('欢迎回来');
});

test('asks for the real name when a reply wants it', async () => {
  backend.trouble.next(profile, { code: 1003 });
  expect(await ask()).toBe(1003);
  expect(demanded).toEqual(['verifyName']);
});

test('resends an upload as an upload, and says when a picture is too large', async () => {
  const toast = vi.spyOn(ToastUtils, 'show');
  const pictures = ['a.png', 'b.png'].map(name => new File([name], name, { type: 'image/png' }));
  backend.world.accounts.expire();
  const files = await ApiClient.uploadImage(pictures, 'feedback');
  expect(files).toMatchObject([
    { id: 1, name: 'a.png', path: 'feedback' },
    { id: 2, name: 'b.png', path: 'feedback' },
  ]);
  expect(renewals).toHaveBeenCalledTimes(1);

  backend.trouble.next('/resource/rse-img-do/uploads', { status: 513 });
  await expect(ApiClient.uploadImage(pictures, 'feedback')).rejects.toThrow('513');
  expect(toast).toHaveBeenCalledWith('图片过大');

  // Like any other call, it can tell why nothing came of it.
  for (const [trouble, code] of [
    [{ status: 513 }, null] as const,
    [{ code: 1003 }, 1003] as const,
    [{ edit: () => null }, null] as const,
  ]) {
    backend.trouble.next('/resource/rse-img-do/uploads', trouble);
    expect(await upload(pictures, 'feedback')).toMatchObject({ code });
  }
});
