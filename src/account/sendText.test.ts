import { expect, test, vi } from 'vitest';
import { Failure } from '../core/Failure';
import { overlay } from '../core/ToastUtils';
import { ConfirmDialog } from '../kit/dialog/ConfirmDialog';
import { LocalStore } from '../server/LocalStore';
import { LoginAuth } from '../server/LoginAuth';
import { sendText } from './sendText';

const lost = new Failure();

/** Lets users send the same words again and again: each time the server takes them, or gives one of the failures. */
function write(...failures: Failure[]) {
  const what = String(Math.random());
  const send = vi.fn(async () => failures.shift() ?? (true as const));
  const isThere = vi.fn(async () => true);
  const alert = vi.spyOn(ConfirmDialog, 'alert').mockResolvedValue(false);
  const page = new AbortController();
  const attempt = () => sendText({ verb: '评论', what, signal: page.signal, send, isThere });
  return { send, isThere, alert, page, attempt };
}

test.each([
  ['that got lost', lost, '网络异常，暂时无法确认是否评论成功'],
  ['of a refusal', new Failure(500), '评论失败，请稍后再试'],
  ['that asks for a login', new Failure(401), undefined],
])('to send words is one call, and a reply %s is told', async (_, failure, told) => {
  const { send, isThere, attempt } = write(failure);
  expect([await attempt(), overlay.item?.text]).toEqual([false, told]);
  expect([send.mock.calls.length, isThere.mock.calls.length]).toEqual([1, 0]);
});

test('words whose reply got lost are sent again only if the user wants them to stand there twice', async () => {
  const { send, alert, attempt } = write(lost);
  await attempt();
  for (let again = 0; again < 2; again++) expect(await attempt()).toBe(false);
  expect([send.mock.calls.length, alert.mock.calls.length]).toEqual([1, 2]);
  alert.mockResolvedValue(true);
  expect([await attempt(), send.mock.calls.length]).toEqual([true, 2]);
  // Whoever says the same later means it.
  expect([await attempt(), alert.mock.calls.length]).toEqual([true, 3]);
});

test('words whose reply got lost are sent again when they are not there, or nobody can tell soon', async () => {
  vi.useFakeTimers();
  vi.setTimerTickMode('nextTimerAsync');
  const { send, isThere, alert, attempt } = write(lost, lost);
  isThere.mockResolvedValueOnce(false).mockReturnValueOnce(new Promise(() => {}));
  for (const isSent of [false, false, true]) expect(await attempt()).toBe(isSent);
  expect([send.mock.calls.length, alert.mock.calls.length]).toEqual([3, 0]);
});

test('words that one user has sent without a reply are not looked for when the next says the same', async () => {
  const logIn = (userId: string) => void (LocalStore.loginAuth = new LoginAuth({ userId }));
  logIn('anna');
  const { isThere, attempt } = write(lost);
  await attempt();
  logIn('bert');
  expect([await attempt(), isThere.mock.calls.length]).toEqual([true, 0]);
});

test('words whose reply got lost are still asked about after a refusal, such as for a login that has ended', async () => {
  const { alert, attempt } = write(lost, new Failure(401));
  alert.mockResolvedValue(true);
  for (const asked of [0, 1, 2]) {
    await attempt();
    expect(alert).toHaveBeenCalledTimes(asked);
  }
});

test.each([
  ['is told of words that are there, and asked nothing', true, 'anna', [false, 1, 0, '您已发送过相同的内容']],
  ['has sent those that are not', false, 'anna', [true, 2, 0, undefined]],
  ['sends nothing for the next user', false, 'bert', [false, 1, 0, undefined]],
  ['tells the next user nothing', true, 'bert', [false, 1, 0, undefined]],
])('who goes back meanwhile %s', async (_, isTwice, next, outcome) => {
  const logIn = (userId: string) => void (LocalStore.loginAuth = new LoginAuth({ userId }));
  logIn('anna');
  const { send, isThere, alert, page, attempt } = write(lost);
  await attempt();
  isThere.mockImplementation(async () => {
    page.abort();
    logIn(next);
    return isTwice;
  });
  expect([await attempt(), send.mock.calls.length, alert.mock.calls.length, overlay.item?.text]).toEqual(outcome);
});
