import { expect } from '@playwright/test';
import type { App } from './driver/App.ts';
import { test } from './driver.ts';

const option = (app: App, name: RegExp) => app.page.getByRole('button', { name });

test('a user guesses a match, which is decided by the score that its own page shows', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  for (const path of ['match/list', 'guess/count']) await app.trouble(`/activity/app-ag-match/${path}`, { code: 500 });
  await app.follow('/king');
  // All that has failed comes back with what the button stands for.
  await app.tap('重新加载');
  await app.sees('每日预测(8场)', /^免费次数：16次/);
  await app.tap('选择本场预测结果');
  await app.tap('确定');
  await app.sees('您尚未进行选择');
  for (const name of [/^主胜/, /^平局/, /^2球/]) await app.tap(option(app, name));
  await app.tap('确定');
  await app.sees(/^主队加.*球后：主胜、平局$/, '双方进球之和：2球');
  await app.trouble('/activity/app-ag-match/guess/match', { delay: 2000 });
  await app.tap('确定');
  await app.sees('我的预测', /^免费次数：13次/);
  await app.seesNot('确定');
  await expect(option(app, /^平局/)).toBeDisabled();

  await app.advance('3h');
  await app.back();
  await app.sees(/^免费次数：0次/);
  const card = app.page.getByRole('article').filter({ hasText: '查看我的预测' });
  const score = card.getByText(/^\d+:\d+$/);
  const [home, guest] = (await score.textContent())!.split(':').map(Number);
  await app.tap(card.getByRole('button', { name: /分析$/ }));
  await app.sees('赛况', '完场');
  await app.sees(new RegExp(`^${home}\\s*[-:]\\s*${guest}$`));
  await app.back();
  await app.tap('查看我的预测');
  const total = home! + guest!;
  await expect(option(app, new RegExp(`^${Math.min(7, total)}球`)).getByRole('img')).toBeVisible();
});

test('a user finds the own place in the ranks, and what their guesses have brought', async ({ app }) => {
  await app.takePhone({ width: 360, hasPast: true, clock: '2026-03-05T10:30:00' });
  await app.follow('/king');
  await app.tap('日榜');
  await app.tap('本机号码一键登录');
  await app.tap('已阅读并同意');
  await app.tap('本机号码一键登录');
  await app.tap('跳过');
  await app.tap('日榜');
  await app.sees('球票结算时间：赛后30分钟', '暂无排名，快去预测吧');
  await app.tap(app.page.getByRole('tab', { name: '昨天' }));
  await app.sees('用户昵称', '第1名');
  await app.tap('活动规则');
  await app.sees(/一天内猜中比赛/);
  await app.back();
  await app.back();

  await app.trouble('/activity/app-ag-match/guess/list', { code: 500 });
  await app.tap('我的预测');
  await app.tap('重新加载');
  await app.sees(/^提交时间/);
  await app.tap('预测未中');
  await app.sees('我的预测', '本场胜平负结果');
  await app.back();
  // The second page holds the rest.
  await app.page.mouse.move(180, 400);
  const end = app.page.getByText('没有更多内容了~');
  await expect(async () => {
    await app.page.mouse.wheel(0, 5000);
    expect(await end.isVisible()).toBe(true);
  }).toPass();
  await app.sees(/^2026年2月1\d日$/);
});

test('who comes back to the app in the morning finds the matches of that day, though the line comes later', async ({
  app,
}) => {
  await app.takePhone({ width: 360 });
  await app.follow('/king');
  const today = app.page.getByRole('tab', { name: /^今天/ });
  await expect(today).toHaveText(/05$/);
  // The days and the one on show are asked for at once, after two seconds and after eight.
  for (let call = 0; call < 6; call++) await app.trouble('/activity/app-ag-match/match/list', { code: 500 });
  await app.turn('hidden');
  await app.advance('12h');
  await app.turn('visible');
  await expect(today).toHaveText(/06$/);
  await expect(async () => {
    await app.advance('5s');
    await expect(today).toHaveAttribute('aria-selected', 'true', { timeout: 500 });
  }).toPass({ timeout: 20_000 });
});

test('at midnight the contest has a new day, whose guesses are free again, beside the one that is read', async ({
  app,
}) => {
  await app.takePhone({ width: 360, isLoggedIn: true, clock: '2026-03-05T23:58:00' });
  await app.follow('/king');
  const today = app.page.getByRole('tab', { name: /^今天/ });
  await expect(today).toHaveText(/05$/);
  const free = app.page.getByText(/^免费次数：/);
  const before = await free.innerText();
  await app.advance('3m');
  await expect(today).toHaveText(/06$/);
  await expect(free).not.toHaveText(before);
  await expect(app.top.getByRole('tab', { selected: true })).toHaveText(/05$/);
});
