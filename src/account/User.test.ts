import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../backend/inProcess';
import { onOffer } from '../../backend/resources/offers';
import { initService } from '../app/initService';
import { container } from '../core/Container';
import { loads } from '../core/Load';
import { pages } from '../core/pages';
import { ToastUtils } from '../core/ToastUtils';
import { oneTapLogin } from '../platform/oneTapLogin';
import { settings } from '../platform/settings';
import { LocalStore } from '../server/LocalStore';
import { LoginAuth } from '../server/LoginAuth';
import { logIn as endLogin } from './logIn';
import { User } from './User';
import { UserApi } from './UserApi';

const phone = '13800000001';
const page = { load: async () => ({ default: () => null }) };

let backend: ReturnType<typeof answerInProcess>;
/** For whom the connections for live events have opened. */
const listeners: string[] = [];

class Socket extends EventTarget {
  constructor(url: string) {
    super();
    listeners.push(new URL(url).search);
  }

  close() {}
}

async function logIn(number = phone) {
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn(number));
  User.doLogRefresh(true);
  await vi.waitFor(() => expect(User.userInfo?.phone).toBe(number));
}

beforeEach(() => {
  vi.stubGlobal('WebSocket', Socket);
  settings.local = false;
  loads.user = () => LocalStore.loginAuth?.userId;
  backend = answerInProcess();
  initService();
  User.doLogRefresh(false);
  pages.routes = { '/navigation': page, '/detail': page, '/login': page, '/my/inviter': page };
  void pages.open('/navigation');
});

test('a gated action needs a login and a second tap', async () => {
  void pages.open('/detail');
  const run = vi.fn(async () => {});
  const fail = async () => pages.pop();
  const toast = vi.spyOn(ToastUtils, 'show');
  // Only the first of two quick taps counts.
  await Promise.all([User.needLogin(run, { fail }), User.needLogin(run, { fail })]);
  expect(pages.openPages.map(({ name }) => name)).toEqual(['/navigation']);
  await vi.waitFor(() => expect(pages.openPages.map(({ name }) => name)).toEqual(['/navigation', '/login']));
  expect(run).not.toHaveBeenCalled();
  expect(toast).not.toHaveBeenCalled();

  await logIn();
  await User.needLogin(run, { fail });
  expect(run).toHaveBeenCalledTimes(1);
  expect(pages.current).toBe('/login');
});

test('the gate opens again after a login that could not be started', async () => {
  vi.spyOn(oneTapLogin, 'open').mockImplementationOnce(() => {
    throw new Error('no service');
  });
  await User.doLogin();
  expect(pages.current).toBe('/navigation');
  await User.doLogin();
  await vi.waitFor(() => expect(pages.current).toBe('/login'));
});

test('says when the server refuses a follow, in its words if it has any', async () => {
  await logIn();
  const toast = vi.spyOn(ToastUtils, 'show');
  for (const text of [undefined, '关注已达上限']) {
    backend.trouble.next('/user/usr-do/matchFocusUpdate', { code: 500, ...(text && { text }) });
    await User.follow(6);
    expect(User.isFollow(6)).toBe(false);
  }
  expect(toast.mock.calls).toEqual([['关注失败'], ['关注已达上限']]);
  await User.follow(6);
  expect(User.isFollow(6)).toBe(true);
});

test('a logout and a cancelled account leave nothing behind', async () => {
  onOffer(backend.world).add('loginPopup');
  for (const leave of [async () => User.doLogRefresh(false), User.cancelAccount]) {
    await logIn();
    await Promise.all([User.follow(7), User.basketballFocuses.focus(8)]);
    const popups = container.find('AppResourceService');
    await vi.waitFor(() => expect(popups.loginDialogs).toHaveLength(1));
    expect(listeners.at(-1)).toBe(`?userId=${LocalStore.loginAuth?.userId}`);
    await leave();
    expect(listeners.at(-1)).toBe('?userId=');
    expect([User.isLogin, User.userInfo, User.isFollow(7), User.basketballFocuses.ids]).toEqual([
      false,
      null,
      false,
      [],
    ]);
    expect(User.securityPhoneNumber).toBe('****');
    expect(popups.loginDialogs).toEqual([]);
  }
});

test('tells why the user’s data are refused only to whoever asks for them', async () => {
  await logIn();
  for (const name of ['userInfo', 'matchFocusList', 'configList']) {
    backend.trouble.always(`/user/usr-do/${name}`, { code: 500, text: '系统繁忙' });
  }
  const toast = vi.spyOn(ToastUtils, 'show');
  // As at every return to the app.
  await Promise.all([User.fetchUserInfo(), container.find('MatchSettingsService').loadConfig()]);
  expect(toast).not.toHaveBeenCalled();
  expect(await User.fetchUserInfo({ quiet: false })).toBe(false);
  expect(toast.mock.calls).toEqual([['系统繁忙']]);
});

test('keeps the profile when a reload fails, and drops one that arrives late or for the last user', async () => {
  await logIn();
  const profile = '/user/usr-do/userInfo';
  for (const trouble of [{ status: 502 }, { body: '{"c":500,"d":{}}' }, { body: '{"c":200}' }]) {
    backend.trouble.next(profile, trouble);
    await User.fetchUserInfo();
    expect(User.userInfo?.phone).toBe(phone);
  }

  backend.trouble.next(profile, { delay: 20, edit: info => ({ ...info, name: '旧' }) });
  const late = User.fetchUserInfo();
  await User.fetchUserInfo();
  await late;
  expect(User.userInfo?.name).not.toBe('旧');

  backend.trouble.next(profile, { delay: 20 });
  const other = User.fetchUserInfo();
  User.doLogRefresh(false);
  await other;
  expect(User.userInfo).toBeNull();
});

test('stars that get lost after a purchase come anew when they next show', async () => {
  await logIn();
  await UserApi.makeMatchFocusUpdate([7], true);
  backend.trouble.next('/user/usr-do/matchFocusList', { status: 502 });
  await User.fetchUserInfo();
  expect(User.isFollow(7)).toBe(false);
  await User.soccerFocuses.list.look();
  expect(User.isFollow(7)).toBe(true);
});

test('the pages of one user close when another logs in, with those that a guest has opened from there', async () => {
  const authOf = (number: string) => new LoginAuth({ ...backend.world.accounts.logIn(number), first: false });
  const open = () => void pages.open('/detail', { again: true });
  const count = () => pages.openPages.length - 1;
  open();
  await endLogin(authOf(phone));
  expect(count()).toBe(1);
  open();
  User.doLogRefresh(false);
  open();
  void pages.open('/login');
  await endLogin(authOf(phone));
  expect(count()).toBe(3);

  User.doLogRefresh(false);
  void pages.open('/login');
  await endLogin(authOf('13800000002'));
  // What a guest has opened stays.
  expect(count()).toBe(1);
});
