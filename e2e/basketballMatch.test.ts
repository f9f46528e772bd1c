import { expect } from '@playwright/test';
import type { App } from './driver/App.ts';
import { test } from './driver.ts';

const isSelected = ({ page }: App, name: string) =>
  expect(page.getByRole('tab', { name, exact: true }).last()).toHaveAttribute('aria-selected', 'true');

const basketball = { sportsId: 2 } as const;
const told = { ...basketball, text: true, statistics: true, video: 0 };

test('a basketball match opens from the list, and moves on while it is watched', async ({ app }) => {
  await app.open({ width: 360 });
  await app.enter();
  await app.tap(app.page.getByRole('tab', { name: '篮球' }));
  await app.tap(app.page.locator('article', { hasText: '分差' }).nth(1).getByRole('button').first());
  await app.sees(/^\[客/, /^\[主/);
  await app.back();
  await app.sees('进行中');

  await app.openMatch({ ...told, statusId: 4 });
  await isSelected(app, '统计');
  await app.sees(/^第二节 /, '每节比分', /^本节犯规/);
  await app.tap('赛况');
  const newest = app.page.locator('p', { hasText: /^第.节 [\d:]+ - \d+$/ }).first();
  const line = await newest.textContent();
  await app.advance('2m');
  await expect(newest).not.toHaveText(line!);
  await app.tap('统计');
  const score = app.page.getByText(/^\d+ - \d+$/);
  const players = app.page.getByRole('table').filter({ hasText: '盖帽' }).first();
  const before = [await score.textContent(), await players.textContent()] as const;
  await app.advance('10m');
  await expect(score).not.toHaveText(before[0]!);
  await expect(players).not.toHaveText(before[1]!);

  await app.swipe('up');
  // The tables below the title scroll sideways themselves.
  await app.page.getByText('技术统计').evaluate(title => title.scrollIntoView({ block: 'center' }));
  await app.swipe('left', '技术统计');
  await app.seesNot('技术统计');
  await app.advance('2h');
  await app.advance('30s');
  await app.sees(/^\d+-\d+$/);
});

test('beside its live video, a match tells its score until the end', async ({ app }) => {
  await app.takePhone({ width: 360 });
  await app.openMatch({ ...basketball, video: 1, statusId: 4, statistics: true });
  await app.sees('直播中', '每节比分', /^本节犯规/);
  await app.advance('2h');
  await app.advance('30s');
  await app.seesNot(/^本节犯规/);
});

test('a page that was opened before the match learns that it has begun', async ({ app }) => {
  await app.takePhone();
  await app.openMatch({ ...basketball, statusId: 1, planCnt: true, matchHour: '21:00' });
  await isSelected(app, '方案');
  await app.sees('03-05 21:00');
  await app.advance('30m');
  await app.advance('30s');
  await app.sees(/^第一节 /);
  await isSelected(app, '方案');
});

test('a match that is over tells its periods, and what its players have done', async ({ app }) => {
  await app.takePhone();
  await app.openMatch({ ...told, statusId: 10, needPeriod: 5 });
  await app.sees('完场', '更多数据');
  await app.tap('更多数据');
  await app.sees('失误');
  for (const name of ['detail', 'keyData', 'player/technic', 'player/injury']) {
    await app.trouble(`/basketball/app-basketball-match-do/${name}`, { code: 500, always: true });
  }
  await app.pull();
  await app.sees('刷新失败', '失误');
  await app.trouble('', {});

  await app.tap('赛况');
  await isSelected(app, '加时');
  await app.sees('加时结束');
  await app.tap('第三节');
  await app.sees('第三节结束');
});

test('a match leads to those before it, and its odds to their history', async ({ app }) => {
  await app.takePhone();
  await app.openMatch({ ...basketball, statusId: 1, planCnt: true, oddsList: true }, { tabName: '数据' });
  await app.sees('球队对比', '两队交锋', /^\d+胜\d+负 /);
  await app.tap('场均对比');
  await app.sees('助攻');
  await app.tap('同赛事');
  await app.tap(app.page.getByText(/^\(\d+-\d+\)$/).first());
  await app.sees('完场');
  await app.back();
  await app.sees('同赛事');

  await app.tap('指数');
  await app.tap('磐石');
  await app.sees('赛前', '时间');
  await app.tap('蓝鲸');
  await isSelected(app, '蓝鲸');
});
