/*
 * Drives PlanDetailController in an opened app whose backend can be told to refuse, delay or fail
 * requests. The tests go through open, which loads the plan before any trouble is set, so that
 * this first load goes well. Then they tap to pay or unlock, or pull to reload, and look at what
 * the user gets: pages, dialogs, toasts, orders or the coupon.
 */
import type { ReactElement } from 'react';
import { expect, test, vi } from 'vitest';
import { couponsOf } from '../../../backend/payments/Coupon';
import { findPlan } from '../../../backend/plans/findPlan';
import type { Trouble } from '../../../backend/Troubles';
import { PersonFocus } from '../../account/PersonFocus';
import { logins } from '../../account/User';
import { pages } from '../../core/pages';
import { overlay } from '../../core/ToastUtils';
import { wait } from '../../core/wait';
import { PayScene } from '../../payments/PayScene';
import { PaySheetController } from '../../payments/sheet/PaySheetController';
import { handle, listen, openApp, paths } from '../../payments/shop.fixture';
import { demands } from '../../server/ResponseInterceptor';
import { PlanDetailController } from './PlanDetailController';

const path = '/plan/app-plan-do/vipPlanOrder';
const infoPath = '/plan/app-plan-do/planInfo';
const limit = '会员每天可免费解锁1篇方案，今日解锁已达上限。';

/** Opens a plan: one that members read for nothing, if nothing else is said. */
async function open(activityId = 3) {
  const app = openApp();
  pages.routes = { ...pages.routes, '/home/vip': { load: async () => ({ default: () => null }) } };
  const id = findPlan(app.world, { isCanPay: 1, activityId, sportsId: 1 })!;
  // The controller gets the page on top as its own, since it pays after a login only while that
  // page is still on top.
  const detail = pages.top!.own(new PlanDetailController(id, pages.top!));
  await detail.plan.reload();
  /** Says yes to whatever the app asks, and gives the questions. The troubles begin with the first. */
  async function unlock(troubles: Record<string, Trouble> = {}) {
    const asked: unknown[] = [];
    const dialog = () => {
      asked.push((pages.top!.view as ReactElement<{ title: string }>).props.title);
      // Set no sooner than the question, because doVipPay looks at the profile before it asks:
      // with isVip 0 from the start it would go to the members' page without trying to unlock.
      for (const [path, trouble] of Object.entries(troubles)) app.backend.trouble.always(path, trouble);
      return true;
    };
    await handle({ sheet: () => {}, dialog }, detail.doVipPay());
    return asked;
  }
  return { ...app, ...listen(), detail, unlock };
}

const endLogin = { code: 401 };

// After a refusal the controller looks at the plan and the profile again. A lapsed member is sent
// to the members' page, a user without a login hears nothing, and one who is still a member is
// told of the daily limit.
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
  // The first question is the confirmation, so the second is what the refusal brought; undefined
  // means that nothing more was asked.
  expect([(await unlock(troubles))[1], pages.current]).toEqual([told, opened]);
});

test('a free unlock that is carried out late is no failure, and the next tap finds it', async () => {
  const { backend, detail, told, orders, unlock } = await open();
  backend.trouble.next(path, { status: 502, late: 20_000 });
  await unlock();
  expect([told, detail.plan.value?.readable]).toEqual([['网络异常，暂时无法确认是否解锁成功'], false]);
  // Now the first unlock has been carried out. The second tap must find the plan readable, with no
  // further toast and still one order.
  await vi.advanceTimersByTimeAsync(20_000);
  await unlock();
  expect([told.length, detail.plan.value?.readable, orders(PayScene.expert).length]).toEqual([1, true, 1]);
});

test('while nobody knows whether a free unlock has gone through, the app shows that it finds out', async () => {
  const { unlock } = await open();
  // Not awaited yet: the look at 2500 ms has to fall before the plan's answer, which takes 3000.
  const over = unlock({ [path]: { status: 502 }, [infoPath]: { delay: 3000 } });
  await wait(2500);
  expect(overlay.item?.loading).toBe(true);
  await over;
});

test.each([
  ['opens for whoever has logged in', () => {}, 'sheet'],
  ['stays away from the page to which they have gone on', () => void pages.open('/page', { again: true }), 'page'],
])('a pay sheet %s', async (_, goOn, top) => {
  const { backend, detail, logIn } = await open();
  logIn(null);
  await detail.plan.reload();
  vi.spyOn(logins, 'ask').mockImplementation(async () => logIn());
  // The controller asks for the plan again after the login. The user moves on at about 1000 ms,
  // while that answer is still out, and the last look comes well after it.
  backend.trouble.next(infoPath, { delay: 3000 });
  await detail.clickToPay();
  await wait(1000);
  goOn();
  await wait(5000);
  expect(pages.top!.kind).toBe(top);
});

test('whoever has just unfollowed an expert is told that only followers get their coins back', async () => {
  const { detail } = await open(2);
  const { expertId } = detail.plan.value!;
  await PersonFocus.focus({ expertId });
  await detail.plan.reload();
  await PersonFocus.unFocus({ expertId });
  // The loaded plan still says that the expert is followed. The controller must trust what
  // PersonFocus has learned since, or the notice would be passed over.
  expect(detail.plan.value!.isFocus).toBe(1);
  // Can't be awaited, as the sheet stays open for a choice that nobody makes here.
  void detail.clickToPay();
  await vi.waitUntil(() => pages.top!.kind === 'sheet');
  // Tells the notice for followers from the pay sheet, which is of the same kind.
  expect(pages.top!.tryFind(PaySheetController)).toBeUndefined();
});

test('whoever pulls a plan down sees its price with a new coupon, but does not wait for that', async () => {
  const { backend, detail, me } = await open();
  couponsOf(me).length = 0;
  await detail.coupons.reload();
  expect(detail.coupon).toBeNull();
  couponsOf(me).push({ id: 9, name: '', gold: 5, from: 0, start: 0, end: 2e12, remark: '', useUrl: null });
  backend.trouble.next(paths.coupons, { delay: 3000 });
  // The reload is over once the plan is there. The coupons take 3000 ms, so the coupon is still
  // null here and turns up afterwards.
  expect([await detail.reload(), detail.coupon]).toEqual([true, null]);
  await vi.waitUntil(() => detail.coupon?.gold === 5);
});
