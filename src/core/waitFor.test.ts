import { beforeEach, expect, test, vi } from 'vitest';
import { Failure } from './Failure';
import { loads } from './Load';
import { overlay, ToastUtils } from './ToastUtils';
import { waitFor } from './waitFor';

const text = '登录失败';
const failure = new Failure();
let leaving: AbortController;

async function refuse() {
  ToastUtils.show('验证码错误');
  return failure;
}

async function endLogin() {
  vi.spyOn(loads, 'user').mockReturnValue(null);
  return failure;
}

async function breakDown() {
  throw new TypeError('a field is missing');
}

beforeEach(() => {
  vi.spyOn(loads, 'user').mockReturnValue('anna');
  leaving = new AbortController();
  overlay.item = null;
});

test.each([
  ['an answer', async () => 'yes', 'yes', undefined],
  ['a failure', async () => failure, failure, text],
  ['a text of the server', refuse, failure, '验证码错误'],
  ['a login', async () => new Failure(401), new Failure(401), undefined],
  ['a real name', async () => new Failure(1003), new Failure(1003), undefined],
  ['what fails with the login', endLogin, failure, undefined],
  ['a call that throws', breakDown, failure, text],
])('waits for %s', async (_, call, answer, shown) => {
  expect(await waitFor<unknown>(leaving.signal, text, call)).toEqual(answer);
  expect(overlay.item?.text).toBe(shown);
});

test.each(['', ' '])('an empty text of the server leaves on screen what is there: "%s"', text => {
  const close = ToastUtils.loading();
  ToastUtils.show(text);
  expect(overlay.item?.loading).toBe(true);
  close();
});

test.each(['yes', failure, null])('who has left waits no longer, and hears no more of it: %s', async answer => {
  const call = () => (answer ? Promise.resolve(answer) : new Promise<never>(() => {}));
  const waiting = waitFor(leaving.signal, text, call);
  expect(overlay.item?.loading).toBe(true);
  leaving.abort();
  expect([await waiting, overlay.item]).toEqual([failure, null]);
});
