import { expect, test, vi } from 'vitest';
import type { Backend } from '../../../backend/Backend';
import { answerInProcess } from '../../../backend/inProcess';
import { couponsOf } from '../../../backend/payments/Coupon';
import { pointsOf } from '../../../backend/points/pointsOf';
import { pages } from '../../core/pages';
import { overlay } from '../../core/ToastUtils';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { PointsMarketController } from './PointsMarketController';

const path = '/activity/app-point/goods';

/** Opens the market with 100 points, of which the cheapest coupon costs 40. */
async function open() {
  vi.useFakeTimers({ now: new Date(2026, 2, 5, 20) });
  vi.setTimerTickMode('nextTimerAsync');
  const backend = answerInProcess();
  const auth = new LoginAuth(backend.world.accounts.logIn('13800000001'));
  LocalStore.loginAuth = auth;
  const me = backend.world.accounts.find(auth.token!)!;
  let gifts = 0;
  const earn = (coins: number) =>
    pointsOf({ me, now: Date.now() }).book({ id: `gift ${++gifts}`, time: 0, coins, memo: '', way: '' });
  earn(100);
  const market = new PointsMarketController();
  await market.reload();
  const exchange = async () => {
    const end = market.exchange(200);
    pages.top!.close(true);
    await end;
    return overlay.item?.text;
  };
  return { backend, me, market, exchange, earn };
}

test('an exchange takes the points once, and shows what is left', async () => {
  const { me, market, exchange } = await open();
  const twice = Promise.all([exchange(), market.exchange(200)]);
  expect((await twice)[0]).toBe('兑换成功');
  expect([couponsOf(me).length, market.info.value!.points]).toEqual([1, 60]);
});

test.each([
  ['refused', { code: 500 }, '兑换成功', 1],
  ['nothing', { body: '{"c":200,"d":null}' }, '兑换成功', 1],
  ['lost', { status: 502 }, '网络异常，请稍后再试', 0],
])('an exchange when the records of the points are %s: %s', async (_, trouble, told, count) => {
  const { backend, me, exchange } = await open();
  backend.trouble.always('/activity/app-point/detail/list', trouble);
  expect([await exchange(), couponsOf(me).length]).toEqual([told, count]);
});

/** Lets the reply of the next exchange get lost, and all that could tell of it. */
function lose({ trouble }: Backend) {
  trouble.next(`${path}/exchange`, { silent: true });
  setTimeout(() => {
    for (const name of ['info', 'detail/list']) trouble.always(`/activity/app-point/${name}`, { status: 502 });
  }, 1000);
}

test('an exchange without a reply is found among the points that are gone, and not paid again', async () => {
  const { backend, me, market, exchange, earn } = await open();
  lose(backend);
  expect(await exchange()).toBe('网络异常，暂时无法确认是否兑换成功');
  expect(await exchange()).toBe('网络异常，请稍后再试');
  expect([couponsOf(me).length, market.info.value!.points]).toEqual([1, 100]);
  backend.trouble.clear();
  // More than a page of the history, and as many points as before.
  for (let i = 0; i < 20; i++) earn(2);
  expect([await exchange(), couponsOf(me).length]).toEqual(['上次兑换已确认，兑换成功', 1]);
  expect(market.info.value!.points).toBe(100);
  expect(await exchange()).toBe('兑换成功');
  expect([couponsOf(me).length, market.info.value!.points]).toEqual([2, 60]);
});

test('an exchange without a reply is found at once when points have come meanwhile', async () => {
  const { backend, me, exchange, earn } = await open();
  backend.trouble.next(`${path}/exchange`, { silent: true });
  setTimeout(() => earn(10), 1000);
  expect([await exchange(), couponsOf(me).length]).toEqual(['兑换成功', 1]);
});

test('an exchange that has never arrived is made by the next try', async () => {
  const { backend, me, exchange } = await open();
  backend.trouble.next(`${path}/exchange`, { status: 502, late: 1e9 });
  expect(await exchange()).toBe('网络异常，暂时无法确认是否兑换成功');
  expect([await exchange(), couponsOf(me).length]).toEqual(['兑换成功', 1]);
});
