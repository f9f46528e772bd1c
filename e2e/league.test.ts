import { expect } from '@playwright/test';
import { test } from './driver.ts';

test('the league of a match: its table, its schedule and its seasons', async ({ app }) => {
  await app.takePhone({ clock: '2026-03-07T17:30' });
  await app.openMatch({ leagueName: '星海超' });
  await app.tap('星海超');
  await app.sees('积分榜', '胜/平/负');
  // There is nothing before the first tab: neither another one nor the page below.
  await app.swipe('right');
  await app.sees('积分榜');

  await app.tap('赛程');
  await app.sees('第30轮', 'vs');
  // Who comes back from a match reads how it has ended.
  const match = app.page.getByRole('button', { name: /^\S+ 18:00 马尔尼亚/ });
  await app.tap(match);
  await app.sees('赛况');
  await app.advance('3h');
  await app.back();
  await expect(match).toContainText(/\d-\d波/);
  await app.tap('上一轮');
  await app.sees('第29轮', /^\d-\d$/);
  // Two quick taps lead two rounds on, also while the list still slides.
  const next = app.page.getByRole('button', { name: '下一轮' });
  await next.dispatchEvent('click');
  await next.dispatchEvent('click');
  await expect(next.locator('xpath=preceding-sibling::*[1]')).toHaveText('第31轮');

  // The schedule of another season opens at its end, and the page at its first tab.
  await app.tap('25/26');
  await app.tap('24/25');
  await app.tap('确定');
  await app.sees('积分榜', '24/25');
  await app.tap('赛程');
  await app.sees('第46轮', /^\d-\d$/);
});

test('who scores, who has come, and who follows the league', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  await app.openLeague({ transfer: 1, isFocus: 0 }, 2);
  await app.sees('助攻', /^前锋 /);
  await app.tap(app.page.getByRole('button', { name: '进球', exact: true }));
  await app.sees('进球数包含点球');
  await app.tap('确定');

  // Without an answer, the ranking stays, and so does its place in the menu.
  await app.trouble('/data/app-channel-do/player', { code: 500 });
  await app.tap(app.page.getByRole('tab', { name: '黄牌' }));
  await app.sees('加载失败，请稍后再试');
  await expect(app.page.getByRole('tab', { name: '进球' })).toHaveAttribute('aria-selected', 'true');

  await app.tap('转会');
  await app.sees('原球队', '新球队');
  await app.tap(app.page.locator('[data-row]:visible').first());
  await app.sees('转会价格', /^由.+转会至/);
  await app.tap('关闭');

  await app.tap('关注');
  await app.sees('关注成功', '已关注');
  await app.restart();
  await app.enter();
  await app.openLeague({ transfer: 1, isFocus: 0 });
  await app.sees('已关注');
});

test('a cup shows its bracket, and a tie of two legs both matches', async ({ app }) => {
  await app.takePhone({ clock: '2026-06-20T12:00', width: 360 });
  await app.openLeague({ type: 2, level: 1, text: '"roadVs8"' });
  await app.sees('待定', '小组赛');
  await app.tap(app.page.getByRole('button', { name: '06/28' }).first());
  await app.sees('vs', '06月28日 00:00', '07月05日 00:00');
  await app.tap('07月05日 00:00');
  await app.sees('赛况');
  await app.back();
  await app.sees('07月05日 00:00');
  await app.tap('关闭');

  // The schedule of a cup that is over opens at its end, which fills the screen.
  await app.tap('25/26');
  await app.tap('24/25');
  await app.tap('确定');
  await app.tap('赛程');
  await expect(app.top.getByRole('heading', { name: '半决赛次回合' })).toBeInViewport();
});

test('basketball ends with playoffs, whose series are told match by match', async ({ app }) => {
  await app.takePhone({ clock: '2026-06-10T12:00' });
  await app.openLeague({ sportsId: 2, text: '"roadVs16"' });
  await app.sees('晋', '待定');
  await app.tap(app.page.getByRole('button', { name: /^[12]-[12]$/ }).first());
  await app.sees('半决赛', '(主)', '-');
  await app.tap('关闭');
  await app.tap('赛程');
  await app.sees('季后赛');
  await app.tap('上一轮');
  await app.sees('常规赛');
});
