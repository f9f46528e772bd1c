/*
 * Runs the login against a backend in the same process, on the real page stack but with blank
 * views. A test opens the login page, gives it a controller by hand, drives that controller or the
 * replies of a social app, and then compares the open pages and LocalStore.loginAuth. The backend
 * and the two questions to the user are set afresh before each test, and '/detail' is opened
 * beneath, so that it shows what the login closes and what it leaves open.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { smsCodesOf } from '../../../backend/account/SmsCodes';
import { answerInProcess } from '../../../backend/inProcess';
import { initService } from '../../app/initService';
import { pages } from '../../core/pages';
import { overlay } from '../../core/ToastUtils';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { social } from '../../platform/social';
import { LocalStore } from '../../server/LocalStore';
import { LoginController } from './LoginController';
import { LoginType } from './LoginType';

const phone = '13800138000';
const blank = { load: async () => ({ default: () => null }) };
pages.routes = { '/detail': blank, '/login': blank, '/login/verify': blank, '/my/inviter': blank };

/**
 * Kept outside beforeEach because the tests read the SMS codes from its world and tell it which
 * replies to spoil.
 */
let backend: ReturnType<typeof answerInProcess>;
const views = { askAgreement: vi.fn(), askCaptcha: vi.fn() };

/** Gives the page on top the controller that its view would make. */
function register() {
  // Reads the page on top at the time of the call, so the page has to be open already. Its args
  // and params decide whether the controller logs in or binds.
  const page = pages.top!;
  return page.own(new LoginController(LoginType.of(page.args), page.params.auth, views));
}

function openLogin() {
  void pages.open('/login');
  return register();
}

/**
 * Polls, because the page changes some time after the call that leads to it.
 */
const shows = (name: string) => vi.waitFor(() => expect(pages.current).toBe(name));

beforeEach(() => {
  backend = answerInProcess();
  initService();
  LocalStore.loginAuth = null;
  views.askAgreement.mockReset().mockResolvedValue(true);
  views.askCaptcha.mockReset().mockResolvedValue(true);
  void pages.open('/detail');
});

test('a first login asks for the inviter, and only then both pages close', async () => {
  const login = openLogin();
  // Both calls start before either has finished, as with a double tap. The counts below show that
  // the second asks nothing again.
  await Promise.all([login.doSendSms(phone), login.doSendSms(phone)]);
  expect(views.askAgreement).toHaveBeenCalledTimes(1);
  expect(views.askCaptcha).toHaveBeenCalledTimes(1);
  expect([pages.current, login.phone, login.countDown.seconds]).toEqual(['/login/verify', phone, 60]);

  await login.doLogin('wrong');
  expect([pages.current, LocalStore.loginAuth]).toEqual(['/login/verify', null]);

  // Not awaited here: the login ends only after the inviter page has gone, so awaiting it before
  // the pop would hang. The four open pages are '/detail', '/login', '/login/verify' and
  // '/my/inviter'.
  const done = login.doLogin(smsCodesOf(backend.world).read(phone)!);
  await shows('/my/inviter');
  expect(LocalStore.loginAuth).toMatchObject({ phone, first: true });
  expect(pages.openPages).toHaveLength(4);
  pages.pop();
  await done;
  expect(pages.openPages.map(page => page.name)).toEqual(['/detail']);
});

test('who goes back from the page of the code goes on with the code that is there', async () => {
  const login = openLogin();
  await login.doSendSms(phone);
  // The controller belongs to the page of the phone and outlives this pop, so its number and
  // countdown are still there. The same number with seconds left skips the captcha, which
  // therefore stays at one call.
  pages.pop();
  await login.doSendSms(phone);
  expect(pages.current).toBe('/login/verify');
  expect(views.askCaptcha).toHaveBeenCalledTimes(1);
});

test('who has got a code without a reply can type it as soon as the server refuses another', async () => {
  const path = '/resource/rse-sms-do/sendCode';
  const login = openLogin();
  // The code goes out but the reply is lost, so the controller remembers the number as unanswered.
  // A refusal for that number then counts as having a code, while a refusal for 13800138001 does
  // not. The countdown stays at 0, since it starts only on a confirmed sending.
  backend.trouble.next(path, { status: 502 });
  await login.doSendSms(phone);
  expect([pages.current, overlay.item?.text]).toEqual(['/login', '网络异常，暂时无法确认是否发送成功']);
  // Another number has got none.
  backend.trouble.next(path, { code: 500 });
  await login.doSendSms('13800138001');
  expect(pages.current).toBe('/login');
  await login.doSendSms(phone);
  expect([pages.current, login.phone, login.countDown.seconds]).toEqual(['/login/verify', phone, 0]);
  void login.doLogin(smsCodesOf(backend.world).read(phone)!);
  await shows('/my/inviter');
});

// The rows stop at different steps: the agreement, the captcha, and the pattern of the number.
// 12800138000 has eleven digits but fails, since the second must be 3 to 9.
test.each([
  ['refuses the agreements', phone, () => views.askAgreement.mockResolvedValue(false)],
  ['closes the captcha', phone, () => views.askCaptcha.mockResolvedValue(undefined)],
  ['types no number of a mobile phone', '12800138000', () => vi.spyOn(ConfirmDialog, 'alert').mockResolvedValue(true)],
])('sends no SMS to who %s', async (_, number, prepare) => {
  // Runs after beforeEach, so its answer replaces the consent given there.
  prepare();
  const login = openLogin();
  await login.doSendSms(number);
  expect([pages.current, smsCodesOf(backend.world).read(number)]).toEqual(['/login', undefined]);
});

test('who leaves while the server checks the code is not logged in, and loses no other page', async () => {
  const login = openLogin();
  await login.doSendSms(phone);
  // Started but not awaited, so that both login pages can be closed while it is still under way.
  const done = login.doLogin(smsCodesOf(backend.world).read(phone)!);
  await Promise.resolve();
  pages.popUntil('/detail');
  await done;
  expect([pages.current, LocalStore.loginAuth]).toEqual(['/detail', null]);
});

test('a social user binds a phone first and is logged in at once the next time', async () => {
  const reply = { app: 'qq', credential: { qqAccessToken: 'secret', qqOpenid: 'fan' } } as const;
  openLogin();
  // A reply without a credential is logged and goes no further. The one after it opens the login
  // page a second time, now for binding.
  social.replies.send({ app: 'qq', credential: null });
  social.replies.send(reply);
  await vi.waitFor(() => expect(pages.top!.args).toBe(LoginType.bind));
  expect(LocalStore.loginAuth).toBeNull();

  // The page for binding needs a controller of its own, which reads the social login from the
  // params. Binding asks for no inviter, so doLogin can be awaited directly.
  const binding = register();
  await binding.doSendSms(phone);
  await binding.doLogin(smsCodesOf(backend.world).read(phone)!);
  expect(pages.openPages.map(page => page.name)).toEqual(['/detail']);
  expect(LocalStore.loginAuth).toMatchObject({ phone });

  // Forgets the login on this side only. The backend still knows the bound phone, so the same
  // credential now leads past the binding.
  LocalStore.loginAuth = null;
  openLogin();
  social.replies.send(reply);
  await shows('/detail');
  expect(LocalStore.loginAuth).toMatchObject({ phone });
});

test('a link can’t have a phone bound to an account that it names', () => {
  // The text 'bind' is no instance of LoginType, so the page falls back to a plain login and the
  // auth in the params is not even read.
  void pages.open('/login', { args: 'bind', params: { auth: '{"userId":"7","phone":"20000000000"}' } });
  expect(register()).toMatchObject({ type: LoginType.login, authRecord: null });
});
