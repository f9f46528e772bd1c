import { expect } from '@playwright/test';
import type { App } from './driver/App.ts';
import { test } from './driver.ts';

const ranking = /^\[\d+\]$/;

/** Sends a goal, and gives its card. */
async function showGoal(app: App, timeout = 0) {
  const card = app.page.getByRole('alert');
  // The connection for live events may still be on its way.
  await expect(async () => {
    await app.command('event', { eventType: 8201, holdTime: 60, data: { topTeamName: '甲', topTeamScore: '1' } });
    await expect(card).toBeVisible({ timeout: 500 });
  }).toPass({ timeout });
  return card;
}

test('goals show as cards, which a finger pushes away and which lead to settings that last', async ({ app }) => {
  await app.open({ live: true });
  await app.enter();
  await app.sees('进行中', ranking);

  const card = app.page.getByRole('alert');
  const waitForGoal = () =>
    expect(async () => {
      await app.advance('1m');
      await expect(card).toBeVisible({ timeout: 2000 });
    }).toPass();

  await waitForGoal();
  const goal = await card.innerText();
  // Until it has slid in, a finger would meet the page beside it.
  await card.evaluate(element => Promise.all(element.getAnimations().map(({ finished }) => finished)));
  await app.swipe('right', '提醒范围');
  // Another goal may take its place at once.
  await expect.poll(() => card.allInnerTexts(), { timeout: 2000 }).not.toContain(goal);

  await waitForGoal();
  await app.tap('设置');
  await app.sees('足球比赛设置');
  await app.tap(app.page.getByRole('switch', { name: '球队排名' }));
  await app.back();
  await app.sees('进行中');
  await app.seesNot(ranking);

  await app.restart();
  await app.enter();
  await app.sees('进行中', '关注比赛');
  await app.seesNot(ranking);
});

test('a goal never lies over what the user is choosing from', async ({ app }) => {
  await app.open({ live: true });
  await app.enter();
  await app.sees('进行中');
  await app.tap('设置');
  await app.tap('提醒范围');
  const sheet = app.page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  const card = await showGoal(app);
  const { y, height } = (await card.boundingBox())!;
  expect(y + height).toBeLessThan((await sheet.boundingBox())!.y);
  // Nor does it come down under a finger that taps there twice.
  await app.tap('取消');
  await expect(sheet).toBeHidden();
  expect((await card.boundingBox())!.y).toBe(y);
});

test('nor does it lie over the buttons of a sheet that fills the screen', async ({ app }) => {
  await app.open({ live: true, startsOn: '首页', isLoggedIn: true });
  await app.enter();
  await app.tap('全部频道');
  const edit = app.page.getByRole('dialog').getByRole('button', { name: '编辑' });
  await edit.tap({ trial: true });
  const { y, height } = (await edit.boundingBox())!;
  const card = await showGoal(app);
  expect((await card.boundingBox())!.y).toBeGreaterThan(y + height);
});

test('goals show soon after a notification has led to a page with nothing to load', async ({ app }) => {
  await app.takePhone({ live: true });
  await app.follow('/my/setting');
  await app.sees('编辑资料');
  await showGoal(app, 6000);
});
