import { expect, test, vi } from 'vitest';
import { contestOf } from '../../../backend/contest/Contest';
import { guessesOf } from '../../../backend/contest/Guess';
import { answerInProcess } from '../../../backend/inProcess';
import { dayOf } from '../../../backend/world/calendar';
import { Page } from '../../core/Page';
import { overlay } from '../../core/ToastUtils';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { KingDetailController } from './KingDetailController';

const path = '/activity/app-ag-match/guess/match';

/** Opens a match that can be guessed, and picks a draw and two goals. */
async function open() {
  vi.useFakeTimers({ now: new Date(2026, 2, 5, 20, 30) });
  vi.setTimerTickMode('nextTimerAsync');
  const backend = answerInProcess();
  const { world } = backend;
  const auth = new LoginAuth(world.accounts.logIn('13800000001'));
  LocalStore.loginAuth = auth;
  const guesses = guessesOf(world.accounts.find(auth.token!)!);
  const { id } = contestOf(world)
    .on(dayOf(world.now()))
    .find(match => match.isOpen(world.now()))!;
  const detail = new KingDetailController(id, new Page('page', '/king/detail'));
  await detail.match.look();
  detail.pick('results', '平局');
  detail.pick('totals', '2球');
  return { backend, detail, guesses, send: () => detail.send(detail.guess) };
}

test('a play takes two options, and gives them back', async () => {
  const { detail } = await open();
  detail.pick('results', '主胜');
  detail.pick('results', '客胜');
  expect([detail.guess.results, overlay.item?.text]).toEqual([['平局', '主胜'], '每个玩法最多选择两项']);
  detail.pick('results', '平局');
  detail.pick('results', '客胜');
  expect(detail.guess.results).toEqual(['主胜', '客胜']);
  detail.clear();
  expect(detail.guess).toMatchObject({ results: [], totals: [] });
});

test.each([
  { name: 'a reply', trouble: {}, sent: 1, told: undefined },
  { name: 'no reply, though it counts', trouble: { silent: true }, sent: 1, told: undefined },
  { name: 'a refusal', trouble: { code: 500, text: '预测次数不足' }, sent: 0, told: '预测次数不足' },
])(
  'a guess that gets $name is sent once, and only the match tells whether it counts',
  async ({ trouble, sent, told }) => {
    const { backend, detail, guesses, send } = await open();
    backend.trouble.next(path, trouble);
    await Promise.all([send(), send()]);
    expect([guesses.size, detail.isGuessed, overlay.item?.text]).toEqual([sent, sent === 1, told]);
    expect(detail.guess).toMatchObject({ results: ['平局'], totals: ['2球'] });
  },
);

test('a guess that is carried out late is no failure, and the next tap finds it', async () => {
  const { backend, detail, guesses, send } = await open();
  backend.trouble.next(path, { status: 502, late: 20_000 });
  expect([await send(), overlay.item?.text]).toEqual([false, '网络异常，暂时无法确认是否提交成功']);
  await vi.advanceTimersByTimeAsync(20_000);
  const answer = vi.spyOn(backend.answers, path);
  expect([await send(), detail.isGuessed, guesses.size, answer.mock.calls]).toEqual([true, true, 1, []]);
});

test('as long as nobody knows whether a guess counts, no other is sent', async () => {
  const { backend, detail, send } = await open();
  const info = '/activity/app-ag-match/match/info';
  backend.trouble.next(path, { silent: true });
  backend.trouble.always(info, { status: 502 });
  await send();
  expect([detail.isGuessed, overlay.item?.text]).toEqual([false, '网络异常，暂时无法确认是否提交成功']);

  const answer = vi.spyOn(backend.answers, path);
  await send();
  expect(overlay.item?.text).toBe('网络异常，请稍后再试');
  backend.trouble.clear();
  await send();
  expect([detail.isGuessed, answer.mock.calls]).toEqual([true, []]);
});

test('what was picked but never sent is no guess when the match is over', async () => {
  const { backend, detail } = await open();
  const row = { matchId: 1, status: 2, spf: 0, zjq: 7 };
  backend.answers['/activity/app-ag-match/match/info'] = () => row;
  await detail.match.reload();
  expect([detail.guess.results, detail.outcomes]).toEqual([[], ['客胜', '7球及以上']]);
});
