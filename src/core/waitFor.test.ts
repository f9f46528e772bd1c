import { beforeEach, expect, test } from 'vitest';
import { overlay, ToastUtils } from './ToastUtils';
import { waitFor } from './waitFor';

const failure = '登录失败';
let leaving: AbortController;

beforeEach(() => {
  leaving = new AbortController();
  overlay.item = null;
});

test.each([
  ['an answer', async () => 'yes', 'yes', undefined],
  ['none', async () => null, null, failure],
  ['an error', () => Promise.reject(new Error('no connection')), null, failure],
  ['a text of the server', async () => ToastUtils.show('验证码错误'), undefined, '验证码错误'],
])('waits for %s', async (_, call, answer, text) => {
  expect(await waitFor<unknown>(leaving.signal, failure, call)).toBe(answer);
  expect(overlay.item?.text).toBe(text);
});

test.each(['yes', null])('who has left hears no more of it: %s', async answer => {
  const waiting = waitFor(leaving.signal, failure, async () => answer);
  expect(overlay.item?.loading).toBe(true);
  leaving.abort();
  expect(overlay.item).toBeNull();
  expect([await waiting, overlay.item]).toEqual([null, null]);
});
