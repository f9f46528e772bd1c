import { expect, test } from 'vitest';
import { Backend } from '../Backend.ts';
import { call } from '../call.fixture.ts';
import { shopOf } from '../payments/Shop.ts';
import { dayOf } from '../world/calendar.ts';
import { contestOf } from './Contest.ts';
import { guessesOf } from './Guess.ts';

const path = '/activity/app-ag-match';
const evening = new Date(2026, 2, 5, 20, 30).getTime();
const hour = 3_600_000;

function start(phone = '13800000001') {
  let now = evening;
  const backend = new Backend({ now: () => now });
  const { world } = backend;
  const { token } = world.accounts.logIn(phone);
  const send = (name: string, params?: unknown) => call(backend, path + name, params, token);
  const open = contestOf(world)
    .on(dayOf(now))
    .filter(match => match.isOpen(now));
  return { world, send, open, me: world.accounts.find(token)!, pass: (span: number) => (now += span) };
}

test('the score of a match decides what a guess brings', async () => {
  const { send, open, pass } = start();
  const match = open.find(({ isVoid, line }) => !isVoid && line)!;
  const { id, line } = match;
  const item = `2#1002-${id}(${line}:3_1,${line}:1_1)|1004-${id}(2_1)`;
  expect(await send('/guess/match', { item, matchId: id })).toMatchObject({ c: 200 });
  expect((await send('/guess/count')).d).toEqual({ sendCount: 13, saveCount: 0 });

  pass(4 * hour);
  const { d } = await send('/match/info', { id });
  const [home, guest] = d.guessTime.split(':').map(Number);
  const lead = home + line - guest;
  expect(d).toMatchObject({ spf: lead > 0 ? 3 : lead < 0 ? 0 : 1, zjq: home + guest, status: 2 });
  const odds = { 3: d.spfOdds[0], 1: d.spfOdds[1], 0: 0 }[d.spf as 0 | 1 | 3];
  const hits = Number(odds) + (d.zjq === 2 ? Number(d.jqsOdds[2]) : 0);
  expect(
    match.reward(
      new Map([
        [1002, ['s', 'p']],
        [1004, ['t2']],
      ]),
    ),
  ).toBe(Math.round(hits * 10));
});

test('refuses what is no guess, comes too late or twice, or costs more than there is', async () => {
  const { send, open, me, world } = start();
  const [first, second] = open.map(({ id }) => id);
  const guess = (matchId: number, options: string) =>
    send('/guess/match', { matchId, item: `1#1004-${matchId}(${options})` });
  for (const item of ['', '0#', `2#1004-${first}(2_1)`, `1#1004-${second}(2_1)`, `1#1004-${first}(8_1)`]) {
    expect(await send('/guess/match', { item, matchId: first })).toMatchObject({ c: 400 });
  }
  expect(await guess(first!, '2_1,2_1')).toMatchObject({ c: 400 });
  expect(await guess(first!, '1_1,2_1,3_1')).toMatchObject({ t: '每个玩法最多选择两项' });
  expect(await guess(first!, '1_1,2_1')).toMatchObject({ c: 200 });
  expect(await guess(first!, '3_1')).toMatchObject({ t: '您已参加本场预测' });
  const over = contestOf(world)
    .on(dayOf(evening))
    .find(match => match.match.isOver(evening))!;
  expect(await guess(over.id, '2_1')).toMatchObject({ t: '本场预测已截止' });

  guessesOf(me).set(0, { ...guessesOf(me).get(first!)!, free: 13 });
  expect(await guess(second!, '1_1,2_1')).toMatchObject({ t: '预测次数不足' });
  shopOf(world).recharge(me, 'recharge', evening, 60);
  expect(await guess(second!, '1_1,2_1')).toMatchObject({ c: 200 });
  expect((await send('/guess/count')).d).toEqual({ sendCount: 0, saveCount: 0 });
});

test('somebody with a past meets every state of a match and of a guess', async () => {
  const { send } = start('13800000088');
  const { dayList } = (await send('/match/list', { id: '' })).d;
  const days = await Promise.all(dayList.map(({ day }: { day: string }) => send('/match/list', { id: day })));
  const matches = days.flatMap(({ d }) => d.list);
  expect(days.some(({ d }) => !d.list.length)).toBe(true);
  expect(new Set(matches.map(({ spfLine }) => spfLine))).toEqual(new Set([0, 1, -1]));
  const captions = ['选择本场预测结果', '查看我的预测', '您未参加本场预测', '比赛取消'];
  expect(new Set(matches.map(({ guessStatus }) => guessStatus))).toEqual(new Set(captions));

  const page = async (page: number) => (await send('/guess/list', { data: {}, page, pageSize: 15 })).d.rows;
  const history = [...(await page(1)), ...(await page(2))];
  expect(history.length).toBeGreaterThan(15);
  const ends = new Set(history.flatMap(({ list }) => list.map((guess: { scoreStr: string | null }) => guess.scoreStr)));
  for (const end of [null, '比赛取消', '预测未中', expect.stringMatching(/^\d+球票$/)])
    expect([...ends]).toContainEqual(end);
});

test('ranks count what is settled, and tell the caller first', async () => {
  const { send, me, open, pass } = start();
  const rank = async (time: string, type = 3) =>
    (await send('/rank/list', { data: { time, type }, page: 1, pageSize: 999 })).d;
  const match = open.find(({ isVoid, line }) => !isVoid && line)!;
  const key = match.outcome(match.questions[0]!)!;
  guessesOf(me).set(match.id, { match, picks: new Map([[1002, [key]]]), time: evening, free: 1, gifted: 0 });
  const { days, list } = await rank('');
  expect(days[0]).toMatchObject({ day: '今天', day1: '2026-03-05', selected: true });
  expect(list[0]).toMatchObject({ userId: me.id, score: 0, sort: '未上榜' });

  pass(match.settledAt - evening);
  const [own, ...others] = (await rank('')).list;
  expect(own.score).toBe(match.reward(guessesOf(me).get(match.id)!.picks));
  expect(others.find(({ userId }: { userId: string }) => userId === me.id)).toEqual(own);
  const scores = others.map(({ score }: { score: number }) => score);
  expect(scores).toEqual(scores.toSorted((one: number, other: number) => other - one));
  expect((await rank('', 2)).list.length).toBeGreaterThan(99);
  // At midnight a new day begins, on which nothing is settled yet.
  pass(new Date(2026, 2, 6).getTime() - match.settledAt);
  expect((await rank('')).list).toHaveLength(1);
});
