import { expect } from '@playwright/test';
import type { App } from './driver/App.ts';
import { test } from './driver.ts';

const isSelected = ({ page }: App, name: string) =>
  expect(page.getByRole('tab', { name, exact: true }).last()).toHaveAttribute('aria-selected', 'true');

/** Those of the text live, and not of a list on the page below. */
const lines = ({ page }: App) => page.locator('[data-row]').filter({ visible: true });

/** In the second half, without live video. */
const inPlay = { status: '4', video: 0, text: true };

test('a match in play tells itself while it is watched', async ({ app }) => {
  await app.takePhone({ width: 360 });
  await app.openMatch(inPlay);
  await isSelected(app, '文字直播');
  await app.sees('射正球门', '控球率', /^半场\d/);
  const newest = lines(app).first();
  const before = await newest.textContent();
  await app.advance('10m');
  await expect(newest).not.toHaveText(before!);

  // Its header folds away, also under a finger on the header itself.
  await app.swipe('up', '控球率');
  await app.seesNot(/^半场\d/);
  await app.sees(/^\d+(\+\d+)?'$/);

  await app.advance('2h');
  await app.advance('30s');
  await app.tap('重要统计');
  await app.sees('开始');
  await app.swipe('down');
  await app.sees('完场');
});

test('new lines of the text live leave the one that is read where it is', async ({ app }) => {
  await app.takePhone({ width: 360, clock: '2026-03-05T19:50:00' });
  await app.openMatch(inPlay);
  await isSelected(app, '文字直播');
  await app.swipe('up');
  await app.swipe('up');
  const rows = lines(app);
  const line = rows.filter({ hasText: (await rows.nth(9).textContent())! }).first();
  const place = async () => Math.round((await line.boundingBox())!.y);
  const height = () => line.evaluate(row => row.closest('.overflow-y-auto')!.scrollHeight);
  const [before, all] = [await place(), await height()];
  await app.advance('5m');
  await expect.poll(height).toBeGreaterThan(all);
  expect(await place()).toBe(before);
});

test('a match that is over shows its events, its goals alone and its figures', async ({ app }) => {
  await app.takePhone();
  await app.openMatch({ status: '7', homeScorePk: true, homeYellow: true, statistics: true, text: true });
  await app.sees('完场', /^加时\d - \d 点球\d - \d$/, '开始');
  await isSelected(app, '重要统计');
  const cards = app.page.getByText(/^\d+´$/);
  const count = await cards.count();
  // Whoever doesn't see the icons is told what happened.
  const booked = app.page.getByRole('list', { name: '主队' }).getByRole('img', { name: '黄牌' });
  await expect(booked).not.toHaveCount(0);
  await app.tap('只看进球');
  await app.sees(/^半场 \d/);
  await expect(booked).toHaveCount(0);
  await expect.poll(() => cards.count()).toBeLessThan(count);
  await app.tap('技术统计');
  await app.sees('射门');

  // A failed pull keeps all of it.
  for (const name of ['event', 'technic', 'textLive']) await app.trouble(`/match/app-match-do/${name}`, { code: 500 });
  await app.pull();
  await app.sees('刷新失败', '射门');
  await isSelected(app, '技术统计');

  // What nobody has counted is not 0.
  await app.openMatch({ status: '7', statistics: false });
  await app.sees('射正球门', /^-$/);
});

/** Runs in the page: the colour that shows through tabs as long as the browser has not drawn them. */
function groundOf(tabs: HTMLElement) {
  const { left, bottom } = tabs.getBoundingClientRect();
  tabs.style.visibility = 'hidden';
  const colors = document
    .elementsFromPoint(left + 9, bottom - 9)
    .map(behind => getComputedStyle(behind).backgroundColor);
  tabs.style.visibility = '';
  return colors.find(color => color !== 'rgba(0, 0, 0, 0)');
}

test('what a match waits for shows that it is on its way', async ({ app }) => {
  await app.takePhone({ width: 360 });
  for (const name of ['event', 'textLive']) await app.trouble(`/match/app-match-do/${name}`, { delay: 7000 });
  await app.openMatch(inPlay);
  await app.sees('射正球门', '加载中');
  expect(await app.top.locator('.pager').first().evaluate(groundOf)).toBe('rgb(247, 249, 252)');
  await isSelected(app, '文字直播');
  await app.seesNot('加载中');
  await app.trouble('/odds/app-odds-do/exponent', { delay: 7000 });
  await app.tap('指数');
  await app.sees('公司', '加载中', '初');
  await app.seesNot('加载中');
});

test('a match to come opens on its plans, or counts the time until it begins', async ({ app }) => {
  await app.takePhone();
  await app.openMatch({ status: '1', planCnt: true, video: 0 });
  await isSelected(app, '方案');
  await app.sees(/专家榜$/);
  await app.tap('赛况');
  await app.sees(/^距比赛开始还有 (\d+小时)?(\d+分钟)?\d+秒$/);
});

test('the badge of a match in a list opens its tab', async ({ app }) => {
  await app.open();
  await app.enter();
  await app.tap('热门');
  const badge = app.page.getByRole('button', { name: /^方案\d/ }).first();
  await app.tap(badge);
  await isSelected(app, '方案');
  await app.back();
  await app.sees('进行中');
});

test('the star of a match asks for a login, and the lists know it', async ({ app }) => {
  await app.takePhone();
  await app.openMatch(inPlay);
  await app.tap('关注比赛');
  await app.tap('已阅读并同意');
  await app.tap('本机号码一键登录');
  await app.tap('跳过');
  await app.tap('关注比赛');
  await app.sees('关注成功');
  await app.trouble('/user/usr-do/matchFocusUpdate', { code: 500 });
  await app.tap('关注比赛');
  await app.sees('取消关注失败');
  await app.tap('关注比赛');
  await app.sees('取消关注成功');
});

test('a live video takes the place of the header, changes its source and fills the screen', async ({ app }) => {
  app.expectError(/backup\.flv|404/);
  await app.takePhone();
  await app.openMatch({ status: '4', liveLogos: true });
  await app.sees('直播中', '切换直播源');
  const video = app.page.locator('video');
  const time = () => video.evaluate((video: HTMLVideoElement) => video.currentTime);
  await expect.poll(time).toBeGreaterThan(0.5);

  // The controls hide themselves, and come back at a tap on the picture.
  const tapControl = (name: string) =>
    expect(async () => {
      await video.tap({ force: true });
      await app.page.getByRole('button', { name }).tap({ timeout: 500 });
    }).toPass();
  await tapControl('切换直播源');
  await app.sees('请选择直播来源');
  await app.tap('体育频道');
  await app.sees('暂无版权，请选择其他直播源');
  await tapControl('切换直播源');
  await app.tap('备用线路');
  await app.sees('视频加载失败，请稍后重试');

  await tapControl('全屏');
  await tapControl('切换直播源');
  await app.tap('高清直播');
  await expect.poll(time).toBeGreaterThan(0.5);
  const height = async () => (await video.boundingBox())!.height;
  await expect.poll(height).toBeGreaterThan(800);
  await app.back();
  await expect.poll(height).toBe(199);
});
