/*
 * Follows a login to its end: renewed unseen, refused a renewal, lost during the start, and handed
 * from one user to another on the same phone. Each test ages the logins with `expireLogins` and
 * sets the answers of the server with `trouble` before the step that sends the next request. What
 * is left of the account is then read from the page: '去登录' shows a guest, and `followed` finds the
 * matches that count as followed.
 */
import { expect } from '@playwright/test';
import type { App } from './driver/App.ts';
import { test } from './driver.ts';

/**
 * `pressed: true` leaves out the buttons of matches that aren't followed, which bear the same
 * name, and `exact` those whose longer name merely contains it.
 */
const followed = ({ page }: App) => page.getByRole('button', { name: '关注比赛', exact: true, pressed: true });

test('an expired login renews itself unseen', async ({ app }) => {
  await app.open({ isLoggedIn: true });
  await app.enter();
  await app.expireLogins();
  await app.tap('关注比赛');
  // This list comes from the server, which has to know of the match before the app ends.
  await app.tap('关注');
  await expect(followed(app).first()).toBeInViewport();
  await app.restart();
  await app.enter();
  await expect(followed(app)).toHaveCount(1);
  await app.seesNot('去登录');
});

test('a login that can no longer be renewed leaves nothing behind', async ({ app }) => {
  await app.open({ isLoggedIn: true });
  await app.enter();
  await app.tap('关注比赛');
  await expect(followed(app)).toHaveCount(1);

  await app.expireLogins();
  // The refusal has to be in place before the next tap, because that tap is what meets the expired
  // login and sets off the renewal.
  await app.trouble('/user/usr-do/login', { code: 500 });
  await app.tap('关注比赛');
  await app.sees('短信登录');
  await app.back();
  await app.seesNot('短信登录');
  await app.sees('去登录');
  await expect(followed(app)).toHaveCount(0);

  await app.restart();
  await app.enter();
  await app.sees('去登录', '关注比赛');
  await expect(followed(app)).toHaveCount(0);
});

test('a login that ends during the start is asked for as soon as the app is there', async ({ app }) => {
  // `takePhone` prepares the phone without starting the app, so the expired logins and both
  // refusals are there before the first request goes out.
  await app.takePhone({ isLoggedIn: true });
  await app.expireLogins();
  await app.trouble('/user/usr-do/login', { code: 500, always: true });
  await app.trouble('/odds/app-odds-do/oddsCompany', { code: 401 });
  await app.start();
  await app.enter();
  await app.sees('短信登录');
  await app.back();
  await app.sees('去登录');
});

test('two people use one phone, and neither sees what belongs to the other', async ({ app }) => {
  // The inner function runs in the page and can't see `digits` from here, so the value is handed
  // over as an argument.
  const number = (digits: string) => app.page.evaluate(number => localStorage.setItem('phone-number', number), digits);
  const logIn = async () => {
    await app.tap('已阅读并同意');
    await app.tap('本机号码一键登录');
  };
  await app.open({ width: 360, hasPast: true });
  await app.enter();
  // Has to be read before `number` overwrites it. It is put back near the end, to let the first
  // user return.
  const first = await app.page.evaluate(() => localStorage.getItem('phone-number')!);
  await app.logIn();
  await app.tap('我的');
  await app.sees('357.20', '5', '立即续费');
  await app.tap('我的订单');
  await app.sees('已退款');

  // The login ends here, and somebody else goes on. Their calls are slow, and then refused.
  await number('13700000000');
  await app.expireLogins();
  await app.trouble('/user/usr-do/login', { code: 500 });
  await app.pull();
  await app.sees('本机号码一键登录');
  await app.seesNot('已退款');
  // There is nothing wrong with the connection.
  expect(await app.page.evaluate(() => window.told)).not.toContain('刷新失败，请稍后再试');
  // For three seconds the second user has no orders and no balance of their own. Anything left of
  // the first one's would show in that time, or after the refusal.
  await app.trouble('/plan/app-plan-do/orderList', { code: 500, delay: 3000, always: true });
  await app.trouble('/user/usr-do/userInfo', { code: 500, delay: 3000, always: true });
  await logIn();
  await app.tap('跳过');
  // What the other has opened is closed.
  await app.sees('我的球币');
  await app.tap('我的订单');
  await app.sees('重新加载');
  await app.seesNot('已退款');
  await app.back();
  await app.sees('我的球币', '-');
  await app.seesNot('357.20', '立即续费');
  // Without a code these replace the lasting refusals above, so the next pull gets real figures.
  await app.trouble('/plan/app-plan-do/orderList', { always: true });
  await app.trouble('/user/usr-do/userInfo', { always: true });
  // A toast about the last refusal may still lie over the page, and keep a finger from it.
  await expect(async () => {
    await app.pull();
    // The short limit ends one attempt, so that `toPass` can pull again.
    await expect(app.page.getByText('100.00')).toBeVisible({ timeout: 3000 });
  }).toPass();
  await app.sees('立即开通');
  await app.tap('我的订单');
  await app.sees('你还没有订单哦');
  await app.back();

  await app.tap('设置');
  await app.tap('退出登录');
  await app.tap('确定');
  await app.sees('登录/注册', '0.00');
  await number(first);
  // A guest who asks for the orders gets the login instead, so `logIn` can follow at once.
  await app.tap('我的订单');
  await logIn();
  await app.sees('357.20');
  await app.tap('我的订单');
  await app.sees('已退款');
});
