import { beforeEach, expect, test } from 'vitest';
import { Failure } from './Failure';
import { overlay, ToastUtils } from './ToastUtils';
import { waitFor } from './waitFor';

const text = '登录失败';
const failure = new Failure();
let leaving: AbortController;

async function refuse() {
  ToastUtils.show('验证码错误');
  return failure;
}

beforeEach(() => {
  leaving = new AbortController();
  overlay.item = null;
});

test.each([
  ['an answer', async () => 'yes', 'yes', undefined],
  ['a failure', async () => failure, failure, text],
  ['a text of the server', refuse, failure, '验证码错误'],
])('waits for %s', async (_, call, answer, shown) => {
  expect(await waitFor<unknown>(leaving.signal, text, call)).toBe(answer);
  expect(overlay.item?.text).toBe(shown);
});

test.each(['yes', failure])('who has left hears no more of it: %s', async answer => {
  const waiting = waitFor(leaving.signal, text, async () => answer);
  expect(overlay.item?.loading).toBe(true);
  leaving.abort();
  expect(overlay.item).toBeNull();
  expect([await waiting, overlay.item]).toEqual([failure, null]);
});
