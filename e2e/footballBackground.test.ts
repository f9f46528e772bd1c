import { expect } from '@playwright/test';
import { test } from './driver.ts';

/** Of a league that is large enough to have all tabs. */
const over = { status: '7', lineup: 1, homeRanking: true, planCnt: true };

test('the players of a match tell what they have done in it', async ({ app }) => {
  await app.takePhone({ width: 360 });
  await app.openMatch({ ...over, ratings: true }, { tabName: '阵容' });
  await app.sees('首发阵容', /^教练：/, /^主裁判：/);
  const player = app.top.getByRole('button', { name: /\d\.\d\d$/ }).first();
  const name = (await player.textContent())!.match(/\p{Script=Han}+/u)![0];
  await app.tap(player);
  await app.sees('本场评分', '进球(点球)', '传球成功率');
  await expect(app.top.getByRole('heading', { name })).toBeVisible();
  await app.swipe('down', '进球(点球)');
  await app.seesNot('本场评分');

  await app.tap('上场');
  await app.sees('首发阵容');
  await app.seesNot(/^主裁判：/);
});

test('past matches are filtered, and open over the match whose teams they tell of', async ({ app }) => {
  await app.takePhone({ width: 360 });
  await app.openMatch(over, { tabName: '数据' });
  await app.sees('查看完整排名');
  const { page } = app;
  const filter = app.top.getByRole('button', { name: '同主客' }).last();
  await filter.scrollIntoViewIfNeeded();
  await app.tap(filter);
  await expect(filter).toHaveAttribute('aria-pressed', 'true');

  const match = app.top.getByRole('button', { name: /^\d\d\/\d\d\/\d\d/ }).last();
  await match.scrollIntoViewIfNeeded();
  const place = await match.boundingBox();
  const address = await match.textContent();
  const opened = page.locator('[data-phase=open]');
  const depth = await opened.count();
  await app.tap(match);
  await expect(opened).toHaveCount(depth + 1);
  await app.tap('数据');
  await expect(app.top.getByText('两队交锋')).toBeVisible();
  await expect(app.top.getByRole('button', { name: '同主客' }).last()).toHaveAttribute('aria-pressed', 'false');

  await app.back();
  await expect(filter).toHaveAttribute('aria-pressed', 'true');
  expect(await match.textContent()).toBe(address);
  expect(await match.boundingBox()).toEqual(place);
});

test('the history of a company ends in its odds of now', async ({ app }) => {
  await app.takePhone({ width: 360 });
  await app.openMatch(over, { tabName: '指数' });
  await app.tap('大小球');
  const company = app.top.getByRole('button', { name: /^初/ }).nth(1);
  const [, now] = (await company.textContent())!.split('即');
  await app.tap(company);
  await app.sees('时间', '赛前');
  const newest = app.top.locator('.overflow-y-auto > div').first();
  const prices = (text: string) => text.match(/\d\.\d\d/g)!.slice(0, 2);
  expect(prices((await newest.textContent())!)).toEqual(prices(now!));
});

test('a report tells as much as is known of a match', async ({ app }) => {
  await app.takePhone({ width: 360, height: 3000 });
  await app.openMatch({ status: '1', report: 'full', overseas: 3 }, { tabName: '情报' });
  await app.sees('海外情报', '赛事预测', '比分预测', '实力定位', '重要情报', '心水建议', /^[345]星$/);
  const guest = app.top.getByRole('tab').last();
  await app.tap(guest);
  await expect(guest).toHaveAttribute('aria-selected', 'true');

  await app.openMatch({ status: '1', report: 'short' }, { tabName: '情报' });
  await app.sees('精选情报', '中立情报');
  await app.seesNot('比分预测', '心水建议');
});
