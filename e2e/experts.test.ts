import { expect } from '@playwright/test';
import type { App } from './driver/App.ts';
import { test } from './driver.ts';

const control = (app: App, role: 'tab' | 'button', name: string | RegExp) =>
  app.page
    .locator(':not([inert] *, [aria-hidden=true] *)')
    .and(app.page.getByRole(role, { name, exact: true }))
    .filter({ visible: true });

/** Opens the tab from its bottom icon, with the user logged in. */
async function openExperts(app: App) {
  await app.open({ width: 360, isLoggedIn: true });
  await app.enter();
  await app.tap('方案');
  await app.sees('足球专家', /近10场回报/);
}

test('a reader finds a plan by its league, and goes back to all plans', async ({ app }) => {
  await openExperts(app);
  await app.tap(control(app, 'tab', '足球'));
  await app.sees('全部方案', '联赛分类');
  await app.back();
  await app.seesNot('联赛分类');
  await app.tap(control(app, 'tab', '足球'));
  const league = control(app, 'button', /./).and(app.page.locator('h3:text("联赛分类") + div button')).first();
  const name = (await league.textContent())!;
  await app.trouble('/plan/app-plan-do/lastPlanHotAll', { code: 500 });
  await app.tap(league);
  await app.sees('加载失败，请稍后再试');
  await app.seesNot('加载失败，请稍后再试', '联赛分类');

  // Until its plans come, those on show fade.
  const plans = app.page.locator('article:visible');
  const busy = plans.and(app.page.locator('[aria-busy=true] *'));
  await app.trouble('/plan/app-plan-do/lastPlanHotAll', { delay: 3000 });
  await app.tap(control(app, 'tab', '足球'));
  // Plans name their leagues, too.
  await app.tap(league);
  await expect(busy.first()).toBeVisible();
  await expect(control(app, 'tab', name)).toHaveAttribute('aria-selected', 'true');
  await expect(busy).toHaveCount(0);
  await expect.poll(async () => (await plans.allTextContents()).every(text => text.includes(name))).toBe(true);

  await app.tap(control(app, 'tab', name));
  await app.tap('全部方案');
  await expect(control(app, 'tab', '足球')).toHaveAttribute('aria-selected', 'true');
  await app.tap(plans.first().getByRole('button').first());
  await app.sees('友情提示');
});

test('a user finds an expert with plans on sale, and follows them', async ({ app }) => {
  await openExperts(app);
  await app.tap(control(app, 'tab', '关注'));
  await app.tap('关注更多专家');
  await app.seesNot('足球专家');
  await app.tap('篮球');
  await app.sees('关注');
  await app.back();

  await app.sees('关注更多专家');
  await app.swipe('down');
  await app.tap('专家榜');
  await app.sees('第1名');
  await app.swipe('up');
  await app.swipe('up');
  await app.seesNot('第1名');
  await app.tap('近30天');
  await app.sees('第1名');
  await app.tap('上榜规则');
  await app.sees(/命中榜按/);
  await app.back();
  await app.seesNot(/命中榜按/);
  await app.tap('只看在售');
  await app.tap('关注');
  await app.sees('关注成功', '已关注');
  await app.back();
  await app.sees(/近10场回报/);
});

test('a tap on an expert who is live leads to the match, and there to what they sell', async ({ app }) => {
  await openExperts(app);
  const best = app.page.getByRole('listitem').getByRole('button', { name: /直播中/ });
  await app.tap(best.first());
  await app.tap(control(app, 'tab', /^方案/));
  await app.sees('相关', /^专家简介：/, '专家在售方案');
});
