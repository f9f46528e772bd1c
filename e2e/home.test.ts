import { expect } from '@playwright/test';
import { test } from './driver.ts';

/** Somebody who publishes all that there is. */
const busy = { isArticle: 1, isVideo: 1, isPost: 1, isFoot: 1, isBasket: 1, isIdea: 1, isPlanList: 1 };

test('the page of an expert tells who they are and how their plans have gone', async ({ app }) => {
  await app.takePhone({ width: 360 });
  await app.openExpert(busy, 'zq');
  await app.sees('粉丝', '荣誉认证：', '擅长联赛：', '近期命中率', '足球战绩', '当前状态', '近10场回报', '最高连红');
  await app.tap('近期命中率');
  await app.tap(app.page.getByRole('button', { name: /^近5中/ }));
  await expect(app.page.getByRole('paragraph').filter({ hasText: /^近5中\d \d+%$/ })).toBeVisible();

  // A failed pull keeps what is there.
  await app.trouble('/plan/app-plan-do/planHistory', { code: 500 });
  await app.pull();
  await app.sees('刷新失败', '足球战绩');
  await app.seesNot('刷新失败');

  // The name goes over into the bar.
  const name = await app.top.getByRole('heading', { level: 2 }).first().innerText();
  const heading = app.top.getByRole('heading', { level: 1 });
  const inBar = heading.filter({ hasText: name });
  await expect(heading).toHaveText('个人主页');
  await app.swipe('up');
  await expect(inBar).toBeVisible();
  await app.sees('历史方案');
  await app.tap('篮球专栏');
  await app.sees('篮球战绩');
});

test('what is scrolled while the page of an expert is on its way stays scrolled', async ({ app }) => {
  await app.takePhone({ width: 360 });
  await app.trouble('/user/app-user-home/userInfo', { delay: 4000 });
  await app.openExpert(busy, 'zq');
  // What shows before is the sign that the page itself is on its way.
  await app.sees('返回', '加载中');
  await app.swipe('up');
  await app.sees('足球战绩');
  // The name has gone over into the bar.
  await expect(app.top.getByRole('heading', { level: 1 }).getByRole('button', { name: '关注' })).toBeVisible();
});

test('what an expert publishes can be liked, and the like stays', async ({ app }) => {
  await app.takePhone({ isLoggedIn: true });
  await app.openExpert(busy, 'tiezi');
  await app.sees('粉丝');
  // The page below may show posts, too.
  const like = app.top.getByRole('button', { name: /^点赞 ?\d+$/ }).first();
  const count = Number(await like.innerText());
  await app.tap(like);
  await app.sees('点赞成功');
  await expect(like).toHaveText(String(count + 1));
  await app.tap('全部');
  await app.tap('帖子');
  await expect(like).toHaveText(String(count + 1));
  await app.tap('订阅');
  await app.sees('去订阅', /^今日精选/);

  await app.tap('关注');
  await app.sees('关注成功', '已关注');
});

test('a plan form leads to its expert, who sells the issue once', async ({ app }) => {
  await app.takePhone({ width: 360, hasPast: true, clock: '2026-03-05T11:00:00', isLoggedIn: true });
  await app.follow('/expert/planForm');
  await app.tap(app.page.getByRole('button', { name: /可购/ }).first());
  await app.sees('计划单战绩', '最新期次', /^回报率不低于/);
  await app.trouble('/plan/app-plan-list/order', { code: 500 });
  const unlock = app.page.getByRole('button', { name: /解锁$/ });
  await unlock.dblclick();
  await app.tap(app.page.getByRole('button', { name: '确认支付' }));
  await app.sees('请求被拒绝', '最新期次');
  await app.tap(unlock);
  await app.tap(app.page.getByRole('button', { name: '确认支付' }));
  await app.sees('购买成功', '最新期次');
  await expect(unlock).toBeHidden();
});

test('a home page that can’t be loaded says so and can be asked for again', async ({ app }) => {
  await app.takePhone();
  await app.trouble('/user/app-user-home/userInfo', { code: 500, always: true });
  await app.openExpert(busy);
  await app.sees('重新加载', '暂无介绍');
  await app.trouble('/user/app-user-home/array', { code: 500, always: true });
  await app.trouble('/user/app-user-home/userInfo', { always: true });
  await app.tap('重新加载');
  await app.sees('荣誉认证：', '重新加载');
  await app.seesNot('暂无发布内容');
});

test('users see on their own page how to change what it says', async ({ app }) => {
  await app.open({ isLoggedIn: true });
  const login = await app.page.evaluate(() => localStorage.getItem('morvane.loginAuth'));
  await app.follow('/user/page', JSON.parse(JSON.parse(login!)).userId, { type: '1' });
  await app.sees('编辑资料', '暂无介绍', '暂无发布内容');
  await expect(app.page.getByRole('button', { name: '关注', exact: true })).toBeHidden();
});

test('records stay out of sight unless the server has switched them on', async ({ app }) => {
  await app.takePhone();
  await app.trouble('/resource/app-do/list', { always: true, body: JSON.stringify({ c: 200, d: [] }) });
  await app.openExpert(busy, 'zq');
  await app.sees('历史方案');
  await app.seesNot('近期命中率', '足球战绩');
  await app.tap('足球计划单');
  await app.sees('最新期次');
  await app.seesNot('计划单战绩');
});

test('the plans of an expert stay where they are when a pull asks in vain how it has gone', async ({ app }) => {
  await app.takePhone();
  const trouble = { code: 500, always: true } as const;
  for (const name of ['matchChart', 'expertRecord']) await app.trouble(`/plan/app-expert-do/${name}`, trouble);
  await app.openExpert(busy, 'zq');
  await app.sees('历史方案');
  const placeholders = app.top.locator('.bg-line.h-184');
  await expect(placeholders).toHaveCount(0);
  for (const name of ['matchChart', 'expertRecord']) {
    await app.trouble(`/plan/app-expert-do/${name}`, { ...trouble, delay: 5000 });
  }
  await app.pull();
  await app.sees('刷新完成');
  await app.seesNot('刷新完成');
  expect(await placeholders.count()).toBe(0);
});
