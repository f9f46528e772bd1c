import { expect, test, vi } from 'vitest';
import { Failure } from '../core/Failure';
import { Loaded } from '../core/Loaded';
import { overlay } from '../core/ToastUtils';
import { doOnce } from './doOnce';
import { LocalStore } from './LocalStore';
import { LoginAuth } from './LoginAuth';

const lost = new Failure();

/** Lets users try the same again and again: each time the server does so, or tells nothing of it. */
function start(...replies: (true | Failure)[]) {
  const what = String(Math.random());
  const send = vi.fn(async () => replies.shift()!);
  const isDone = vi.fn<() => Promise<boolean | Failure>>(async () => false);
  return { send, isDone, attempt: () => doOnce({ verb: '提交', what, send, isDone }) };
}

test('what was refused because the first try has come late after all is done', async () => {
  const { send, isDone, attempt } = start(lost, new Failure(500));
  expect([await attempt(), overlay.item?.text]).toEqual([false, '网络异常，暂时无法确认是否提交成功']);
  isDone.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  expect([await attempt(), send.mock.calls.length]).toEqual([true, 2]);
});

test('what has been refused is not asked for, and the next try sends it again', async () => {
  const { send, isDone, attempt } = start(new Failure(500), true);
  expect([await attempt(), overlay.item?.text]).toEqual([false, '提交失败，请稍后再试']);
  expect([await attempt(), send.mock.calls.length, isDone.mock.calls.length]).toEqual([true, 2, 0]);
});

test('what one user has sent without a reply keeps nothing from the next', async () => {
  const logIn = (userId: string) => void (LocalStore.loginAuth = new LoginAuth({ userId }));
  logIn('anna');
  const { send, isDone, attempt } = start(lost, true);
  await attempt();
  logIn('bert');
  isDone.mockResolvedValue(true);
  expect([await attempt(), send.mock.calls.length]).toEqual([true, 2]);
  logIn('anna');
  expect([await attempt(), send.mock.calls.length]).toEqual([true, 2]);
});

test('what was sent without a reply a week ago is meant anew', async () => {
  const { send, isDone, attempt } = start(lost, true);
  await attempt();
  isDone.mockResolvedValue(true);
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 8 * 24 * 3_600_000 });
  expect([await attempt(), send.mock.calls.length]).toEqual([true, 2]);
});

test.each([{}, { forAll: true }, { personal: true, steady: true }])(
  'a state with the options %j comes anew, and tells what has been done without a reply',
  async options => {
    let votes = 0;
    const state = new Loaded(async () => votes, options);
    const send = async () => {
      votes++;
      return lost;
    };
    await state.look();
    expect(await doOnce({ verb: '投票', state: [state], isDone: () => state.value === 1, send })).toBe(true);
  },
);

test('a login that ends meanwhile is not called a lost connection', async () => {
  LocalStore.loginAuth = new LoginAuth({ userId: 'anna' });
  const state = new Loaded(async () => {
    LocalStore.loginAuth = null;
    return new Failure(401);
  });
  const { send } = start();
  expect([await doOnce({ verb: '兑换', state: [state], send }), overlay.item]).toEqual([false, null]);
  expect(send).not.toHaveBeenCalled();
});
