import type { ReactElement } from 'react';
import { expect, test, vi } from 'vitest';
import { findPlan } from '../../../backend/plans/findPlan';
import type { Trouble } from '../../../backend/Troubles';
import { pages } from '../../core/pages';
import { PayScene } from '../../payments/PayScene';
import { handle, listen, openApp, paths } from '../../payments/shop.fixture';
import { demands } from '../../server/ResponseInterceptor';
import { PlanDetailController } from './PlanDetailController';

const path = '/plan/app-plan-do/vipPlanOrder';
const limit = '会员每天可免费解锁1篇方案，今日解锁已达上限。';

/** Opens a plan that members read for nothing. */
async function open() {
  const app = openApp();
  pages.routes = { ...pages.routes, '/home/vip': { load: async () => ({ default: () => null }) } };
  const id = findPlan(app.world, { isCanPay: 1, activityId: 3, sportsId: 1 })!;
  const detail = pages.top!.own(new PlanDetailController(id, pages.top!));
  await detail.plan.reload();
  /** Says yes to whatever the app asks, and gives the questions. The troubles begin with the first. */
  async function unlock(troubles: Record<string, Trouble> = {}) {
    const asked: unknown[] = [];
    const dialog = () => {
      asked.push((pages.top!.view as ReactElement<{ title: string }>).props.title);
      for (const [path, trouble] of Object.entries(troubles)) app.backend.trouble.always(path, trouble);
      return true;
    };
    await handle({ sheet: () => {}, dialog }, detail.doVipPay());
    return asked;
  }
  return { ...app, ...listen(), detail, unlock };
}

const endLogin = { code: 401 };

test.each<[string, Record<string, Trouble>, opened: string, told: string | undefined]>([
  [
    'whose membership has ended',
    { [path]: { code: 500 }, [paths.profile]: { edit: user => ({ ...user, isVip: 0 }) } },
    '/home/vip',
    undefined,
  ],
  ['whose login ends', { [path]: endLogin, '/user/usr-do/login': endLogin }, '/page', undefined],
  ['who has unlocked one today', { [path]: { code: 500 } }, '/page', limit],
])('a member %s hears of no other limit', async (_, troubles, opened, told) => {
  const { unlock, logIn } = await open();
  vi.spyOn(demands, 'logOut').mockImplementation(() => logIn(null));
  expect([(await unlock(troubles))[1], pages.current]).toEqual([told, opened]);
});

test('a free unlock that is carried out late is no failure, and the next tap finds it', async () => {
  const { backend, detail, told, orders, unlock } = await open();
  backend.trouble.next(path, { status: 502, late: 20_000 });
  await unlock();
  expect([told, detail.plan.value?.readable]).toEqual([['网络异常，暂时无法确认是否解锁成功'], false]);
  await vi.advanceTimersByTimeAsync(20_000);
  await unlock();
  expect([told.length, detail.plan.value?.readable, orders(PayScene.expert).length]).toEqual([1, true, 1]);
});
