import { setTimeout as wait } from 'node:timers/promises';
import { expect, type Locator } from '@playwright/test';
import type { App } from './driver/App.ts';
import { touch } from './driver/touch.ts';
import { test } from './driver.ts';

async function openCentre(app: App) {
  await app.tap('数据');
  await app.sees('冷门监测');
  await app.tap(app.page.getByRole('tab', { name: '数据' }));
  await app.sees('近期赛事');
}

const tab = (app: App, name: string) => app.page.getByRole('tab', { name, exact: true }).first();

test('any league is found by its country, and stands among those opened last', async ({ app }) => {
  await app.open({ width: 360, height: 640, isLoggedIn: true });
  await app.enter();
  await openCentre(app);
  await app.sees('环球杯', /^今日\d+场$/);
  // The menu goes back to its top before the page is pulled.
  const menu = app.page.getByRole('tablist').filter({ has: tab(app, '火山') });
  await menu.waitFor();
  const scrolled = () => menu.evaluate(({ scrollTop }) => scrollTop);
  await touch(app.page, [[40, 560]], [[40, 460]]);
  await expect.poll(scrolled).toBeGreaterThan(50);
  await touch(app.page, [[40, 420]], [[40, 570]]);
  await expect.poll(scrolled).toBe(0);
  await app.tap('亚洲');
  await app.tap('云岭');
  await expect(tab(app, '云岭')).toHaveAttribute('aria-selected', 'true');
  await app.tap('云岭乙');
  await app.sees('赛程');
  await app.back();
  await app.tap('最近访问');
  await app.sees('云岭乙', '清除最近访问');
  await app.tap('清除最近访问');
  await app.tap('确定');
  await app.sees('暂无最近访问');
});

test('each of several quick taps adds or removes a league, as the next one comes under the finger', async ({ app }) => {
  await app.open({ isLoggedIn: true });
  await app.enter();
  await openCentre(app);
  await app.tap('我的频道');
  await app.tap('青年赛事');
  const sheet = app.page.getByRole('dialog');
  const mine = sheet.getByRole('list').first().getByRole('listitem');
  await expect(mine).toHaveCount(5);

  async function tapQuickly(item: Locator) {
    await item.tap({ trial: true });
    const { x, y, width, height } = (await item.boundingBox())!;
    for (let count = 0; count < 5; count++) {
      await app.page.touchscreen.tap(x + width / 2, y + height / 2);
      await wait(250);
    }
  }
  await tapQuickly(sheet.getByRole('button', { name: /U\d/ }).first());
  await expect(mine).toHaveCount(10);
  await app.tap('编辑');
  await tapQuickly(mine.first());
  await expect(mine).toHaveCount(5);
});

test('users choose the leagues among their tabs, which last', async ({ app }) => {
  await app.open({ isLoggedIn: true });
  await app.enter();
  await openCentre(app);
  await app.tap('我的频道');
  await app.sees(/长按编辑/);
  await app.tap('青年赛事');
  // However far the user has come, the areas stay above.
  await expect(app.page.getByRole('button', { name: '大洋洲' }).last()).toBeInViewport();
  await app.tap('极光');
  await app.tap('极光甲');
  await app.tap('极光甲');
  await expect(tab(app, '极光甲')).toHaveAttribute('aria-selected', 'true');
  await app.sees('积分榜');

  await app.tap('我的频道');
  await app.tap('编辑');
  await app.tap('驼铃超');
  await app.tap('关闭');
  await app.sees('您的编辑未完成，是否保存后退出');
  await app.trouble('/data/app-do/leagueChannelUpdate', { code: 500, always: true });
  await app.tap('是');
  await app.sees('更改失败', '完成');
  await app.trouble('/data/app-do/leagueChannelUpdate', { always: true });
  await app.tap('完成');
  await app.sees('编辑');
  await app.tap('关闭');
  await expect(tab(app, '驼铃超')).toBeHidden();
  await app.restart();
  await app.enter();
  await openCentre(app);
  await expect(tab(app, '极光甲')).toBeVisible();
  await expect(tab(app, '驼铃超')).toBeHidden();
});

test('guests are asked to log in for what they follow, and users put it into order', async ({ app }) => {
  await app.open({ hasPast: true });
  await app.enter();
  await app.tap('数据');
  await app.tap('关闭');
  await app.tap(app.page.getByRole('tab', { name: '数据' }));
  await app.tap(tab(app, '关注'));
  await app.sees('本机号码一键登录');
  await app.back();
  await app.sees('请登录后查看');
  await app.tap('去登录');
  await app.tap('已阅读并同意');
  await app.tap('本机号码一键登录');
  await app.tap('跳过');

  const rows = app.page.getByRole('listitem').filter({ hasText: '已关注' });
  await expect(rows.first()).toBeVisible();
  const [first, second] = await rows.allInnerTexts();
  await app.tap('调整顺序');
  await app.page.getByRole('slider').first().press('ArrowRight');
  await app.tap('完成');
  await app.sees('更改成功');
  await app.seesNot('更改成功');
  await expect(rows.first()).toHaveText(second!.replace(/\s/g, ''));
  await app.tap(rows.nth(1).getByRole('button', { name: '已关注' }));
  await app.sees('确认取消关注吗？');
  await app.tap('确定');
  await app.sees('取消关注成功');
  await app.seesNot(first!.split(/\s/)[0]!);
});

test('a world ranking can be limited, and goes back to what it shows when the rest does not come', async ({ app }) => {
  await app.open({ width: 360, isLoggedIn: true });
  await app.enter();
  await openCentre(app);
  await app.tap(tab(app, 'FIFA国家队'));
  await app.sees('国家/地区', '02月积分', '中国');
  // What floats over the list scrolls it, too.
  const [x, y] = [180, app.page.viewportSize()!.height - 105];
  await touch(app.page, [[x, y]], [[x, y - 500]]);
  await app.seesNot('中国');
  await touch(app.page, [[x, y]], [[x, y + 60]]);
  // How far a finger throws a list depends on its speed.
  await expect(async () => {
    await app.swipe('down');
    await expect(app.page.getByText('中国', { exact: true })).toBeInViewport({ timeout: 500 });
  }).toPass();
  await app.tap('欧洲');
  await app.sees('诺登兰');
  await app.seesNot('中国');
  await app.trouble('/data/app-do/rankList', { code: 500 });
  await app.tap('南美洲');
  await app.sees('加载失败，请稍后再试');
  await expect(app.page.getByRole('button', { name: '欧洲', pressed: true }).first()).toBeVisible();
  await app.seesNot('加载失败，请稍后再试');
  await app.tap('男足');
  await app.tap(app.page.getByRole('option', { name: '女足' }));
  await app.tap('确定');
  await app.sees('女足', '12月积分', /女足$/);
});

test('the tabs that everybody has are there without a reply, and load as soon as one comes', async ({ app }) => {
  await app.open({ isLoggedIn: true });
  await app.enter();
  const paths = ['leagueChannel', 'leagueChannelAll', 'todayLeague', 'rankMonthList'];
  for (const path of paths) await app.trouble(`/data/app-do/${path}`, { code: 500, always: true });
  await openCentre(app);
  await app.sees('关注', 'FIFA俱乐部', 'FIFA国家队', '重新加载');
  await app.tap(tab(app, 'FIFA俱乐部'));
  await app.sees('重新加载');
  await app.tap(tab(app, '热门'));
  await app.sees('重新加载');
  await app.command('trouble', {});
  // A second tap on the tab refreshes what it shows.
  await app.tap('数据');
  await app.sees('环球杯', '星海');
  await expect(tab(app, '驼铃超')).toBeVisible();
  await app.tap(tab(app, 'FIFA俱乐部'));
  await app.sees('02月积分');

  // What opens over a page is there at once, also offline: later, it would open over another one.
  app.expectError(/ERR_INTERNET_DISCONNECTED/);
  await app.page.context().setOffline(true);
  await app.tap('我的频道');
  await app.sees(/长按编辑/, '重新加载');
});
