import { expect } from '@playwright/test';
import type { App } from './driver/App.ts';
import { test } from './driver.ts';

const followed = ({ page }: App) => page.getByRole('button', { name: '关注比赛', exact: true, pressed: true });

test('an expired login renews itself unseen', async ({ app }) => {
  await app.open();
  await app.enter();
  await app.logIn();
  await app.expireLogins();
  await app.tap('关注比赛');
  // This list comes from the server, which has to know of the match before the app ends.
  await app.tap('关注');
  await expect(followed(app).first()).toBeInViewport();
  await app.restart();
  await app.enter();
  await expect(followed(app)).toHaveCount(1);
  await app.seesNot('去登录');
});

test('a login that can no longer be renewed leaves nothing behind', async ({ app }) => {
  await app.open();
  await app.enter();
  await app.logIn();
  await app.tap('关注比赛');
  await expect(followed(app)).toHaveCount(1);

  await app.expireLogins();
  await app.trouble('/user/usr-do/login', { code: 500 });
  await app.tap('关注比赛');
  await app.sees('短信登录');
  await app.back();
  await app.seesNot('短信登录');
  await app.sees('去登录');
  await expect(followed(app)).toHaveCount(0);

  await app.restart();
  await app.enter();
  await app.sees('去登录', '关注比赛');
  await expect(followed(app)).toHaveCount(0);
});

test('a login that ends during the start is asked for as soon as the app is there', async ({ app }) => {
  await app.open();
  await app.enter();
  await app.logIn();

  await app.expireLogins();
  await app.trouble('/user/usr-do/login', { code: 500, always: true });
  await app.trouble('/odds/app-odds-do/oddsCompany', { code: 401 });
  await app.restart();
  await app.enter();
  await app.sees('短信登录');
  await app.back();
  await app.sees('去登录');
});
