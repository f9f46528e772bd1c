/*
 * Plays a user who earns and spends points, through the same calls that the app makes. The clock
 * is a variable that the back end reads anew, so a test moves time on by hand and sees what a new
 * day or a settled match changes. Tests reach into the world directly only for what would be long
 * to bring about by calls, such as a guess or a gift of points.
 */
import { expect, test } from 'vitest';
import { Backend } from '../Backend.ts';
import { call } from '../call.fixture.ts';
import { contestOf } from '../contest/Contest.ts';
import { guessesOf } from '../contest/Guess.ts';
import { dayOf } from '../world/calendar.ts';
import { pointsOf } from './pointsOf.ts';

const path = '/activity/app-point';
const evening = new Date(2026, 2, 5, 20, 30).getTime();
const day = 24 * 3_600_000;

function start() {
  let now = evening;
  const backend = new Backend({ now: () => now });
  const { world } = backend;
  const { token } = world.accounts.logIn('13800000001');
  const send = (name: string, params?: unknown) => call(backend, name, params, token);
  const info = async () => (await send(`${path}/info`)).d;
  return {
    world,
    me: world.accounts.find(token)!,
    send,
    info,
    claim: (type: number) => send(`${path}/receive`, String(type)),
    /** How the tasks stand. */
    states: async () => (await info()).list.map(({ status }: { status: number }) => status).join(''),
    pass: (span: number) => (now += span),
  };
}

test('a task brings points when it has been done, once or once a day', async () => {
  const { send, info, claim, states, pass } = start();
  // One digit for each task in the order of the list: the sign-in is ready (1), the other five are
  // open (2).
  expect(await states()).toBe('122222');
  expect(await claim(3)).toMatchObject({ t: '任务尚未完成' });
  await send('/user/usr-do/matchFocusUpdate', { type: 1, addOrDel: 1, list: [1] });
  expect([(await claim(1)).c, (await claim(3)).c]).toEqual([200, 200]);
  expect(await claim(1)).toMatchObject({ t: '奖励已领取' });
  // Tasks 1 and 3 are claimed, at 10 points each.
  expect([await states(), (await info()).points, (await info()).signDays]).toEqual(['323222', 20, 1]);

  pass(day);
  // The daily sign-in is ready again, while task 3 stays claimed for good. Yesterday's sign-in
  // still counts, so the run is not broken yet.
  expect([await states(), (await info()).signDays]).toEqual(['123222', 1]);
  await claim(1);
  expect((await info()).signDays).toBe(2);
  // Neither today nor yesterday has a sign-in now, which ends the run.
  pass(2 * day);
  expect((await info()).signDays).toBe(0);
});

test('a hit brings its points when the match is settled, and no sooner', async () => {
  const { world, me, info, pass } = start();
  const match = contestOf(world)
    .on(dayOf(evening))
    .find(match => match.isOpen(evening) && !match.isVoid)!;
  const [question] = match.questions;
  const picks = new Map([[question!.play.code, [match.outcome(question!)!]]]);
  guessesOf(me).set(match.id, { match, picks, time: evening, free: 1, gifted: 0 });
  // Stops one millisecond short of the settlement.
  pass(match.settledAt - evening - 1);
  expect((await info()).points).toBe(0);
  pass(1);
  // Asking twice shows that the hit is not booked a second time.
  await info();
  expect((await info()).points).toBe(match.reward(picks));
});

test('points buy coupons, which serve at once', async () => {
  const { me, send, info } = start();
  const buy = (id: number) => send(`${path}/goods/exchange`, { id });
  expect(await buy(200)).toMatchObject({ t: '积分不足' });
  // 50 points less the price of 40 leave the 10 expected below.
  pointsOf({ me, now: evening }).book({ id: 'gift', time: evening, coins: 50, memo: '', way: '' });
  expect(await buy(200)).toMatchObject({ c: 200 });
  expect((await info()).points).toBe(10);
  const { d } = await send('/user/usr-coupon-do/canUseCouponList', { gold: 38, otherId: '', scene: 4, userId: me.id });
  expect(d).toMatchObject([{ gold: 2, canUse: 1, autoSelect: 1 }]);
});
