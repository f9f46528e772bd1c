import { expect } from '@playwright/test';
import { test } from './kit.ts';

test('a follow is sent once, and shows wherever the person appears, also on a list that is drawn anew', async ({
  kit,
}) => {
  const { page } = kit;
  await page.routeWebSocket(/websocket/, () => {});
  await kit.open('people');
  const samples = page.getByRole('region', { name: 'FollowButton' });
  const follow = samples.getByRole('button', { name: '关注', exact: true });
  const followed = samples.getByRole('button', { name: '已关注' });

  // It needs a login first.
  await follow.first().tap();
  await page.getByText('已阅读并同意').tap();
  await kit.tap('本机号码一键登录');
  await kit.tap('跳过');
  await expect(followed).toHaveCount(1);

  let calls = 0;
  await page.route('**/h5/app/common', route => {
    calls++;
    return route.fulfill({ json: { c: 500 } });
  });
  await follow.first().evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect(page.getByText('关注失败')).toBeVisible();
  expect(calls).toBe(1);
  await expect(followed).toHaveCount(1);
  await page.unroute('**/h5/app/common');

  await follow.first().tap();
  await expect(page.getByText('关注成功')).toBeVisible();
  await expect(followed).toHaveCount(4);
  await samples.getByRole('button', { name: 'reload' }).tap();
  await expect(followed).toHaveCount(4);

  await followed.first().tap();
  await kit.tap('确定');
  await expect(page.getByText('取消关注成功')).toBeVisible();
  await expect(followed).toHaveCount(1);

  // So it is with leagues and teams, of which some pages ask no question.
  const sports = page.getByRole('region', { name: 'SportFollowButton' }).getByRole('button');
  await sports.first().tap();
  await expect(sports.filter({ hasText: '已关注' })).toHaveCount(2);
  await sports.last().tap();
  await expect(sports.last()).toHaveText('已关注');
  await sports.last().tap();
  await expect(sports.last()).toHaveText('关注');
});

test('a card answers taps on all that it shows, but for its controls', async ({ kit }) => {
  await kit.open('cards');
  const card = kit.page.getByRole('region', { name: 'Block' });
  const told = kit.page.getByRole('status');
  for (const [shown, answer] of [
    ['浮层', 'card'],
    ['按钮', 'button'],
  ] as const) {
    const { x, y, width, height } = (await card.getByText(shown, { exact: true }).boundingBox())!;
    await kit.touch([[x + width / 2, y + height / 2]]);
    // It is there for a second only: an expectation may look before and after.
    await told.filter({ hasText: answer }).waitFor();
    await expect(told.filter({ hasText: answer })).toBeHidden();
  }
});
