import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../backend/inProcess';
import { initService } from '../app/initService';
import { container } from '../core/Container';
import { pages } from '../core/pages';
import { ToastUtils } from '../core/ToastUtils';
import { wait } from '../core/wait';
import { type OneTapListener, oneTapLogin } from '../platform/oneTapLogin';
import { LocalStore } from '../server/LocalStore';
import { UserApi } from './UserApi';

const page = { load: async () => ({ default: () => null }) };
const login = '/user/usr-do/login';

let backend: ReturnType<typeof answerInProcess>;
let phone: OneTapListener;

beforeEach(async () => {
  vi.restoreAllMocks();
  vi.stubGlobal('WebSocket', EventTarget);
  backend = answerInProcess();
  initService();
  LocalStore.loginAuth = null;
  pages.routes = { '/detail': page, '/login': page, '/my/inviter': page };
  void pages.open('/detail');
  vi.spyOn(oneTapLogin, 'open').mockImplementation((_, listener) => {
    phone = listener;
  });
  await container.find('OneTapLoginService').login();
});

test('exchanges a token once, however often the phone gives it, and leads back to where the user was', async () => {
  void pages.open('/login');
  const exchange = vi.spyOn(backend.answers, login);
  const token = backend.world.accounts.verify('13800000001');
  phone.onTokenResult({ code: '600000', msg: '', token });
  phone.onLoginToken({ resultCode: '600000', token });
  await vi.waitFor(() => expect(pages.current).toBe('/my/inviter'));
  expect(LocalStore.loginAuth?.phone).toBe('13800000001');
  expect(exchange).toHaveBeenCalledTimes(1);
  pages.pop();
  await vi.waitFor(() => expect(pages.openPages.map(({ name }) => name)).toEqual(['/detail']));
});

test.each(['700000', '700001'])('a user who leaves with %s while the server answers is not logged in', async code => {
  const exchange = vi.spyOn(UserApi, 'login');
  phone.onLoginToken({ resultCode: '600000', token: backend.world.accounts.verify('13800000001') });
  phone.onTokenResult({ code, msg: '' });
  expect(await exchange.mock.results[0]!.value).toMatchObject({ phone: '13800000001' });
  await wait(0);
  expect(LocalStore.loginAuth).toBeNull();
});

test.each([
  [{ status: 502 }, '登录失败，请重新登录'],
  [{ code: 500, text: '账号已冻结' }, '账号已冻结'],
])('stays on the page of the phone when the server fails with %o', async (trouble, text) => {
  const toast = vi.spyOn(ToastUtils, 'show');
  const close = vi.spyOn(oneTapLogin, 'close');
  const hideLoading = vi.spyOn(oneTapLogin, 'hideLoading');
  backend.trouble.next(login, trouble);
  phone.onLoginToken({ resultCode: '600000', token: text });
  await vi.waitFor(() => expect(hideLoading).toHaveBeenCalled());
  expect(toast.mock.calls).toEqual([[text]]);
  expect(close).not.toHaveBeenCalled();
  expect(LocalStore.loginAuth).toBeNull();
});

const help = '调用一键登录失败：没有信号\n请使用短信验证码方式登录';

test.each([
  ['600004', help],
  ['600011', help],
  ['600025', help],
  ['700001', null],
  ['700000', null],
  ['600001', null],
])('the code %s of the phone', (code, text) => {
  const toast = vi.spyOn(ToastUtils, 'show');
  phone.onTokenResult({ code, msg: '没有信号' });
  expect(toast.mock.calls).toEqual(text ? [[text]] : []);
  expect(pages.current).toBe(text || code === '700001' ? '/login' : '/detail');
});
