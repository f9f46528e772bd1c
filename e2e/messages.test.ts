/*
 * Checks the unread counts at the bell and in the message lists, for a user with a past and for a
 * newcomer. Reading letters has to lower their own count and leave that of other people's doings
 * alone.
 */
import { expect } from '@playwright/test';
import type { App } from './driver/App.ts';
import { test } from './driver.ts';

/** It tells how much has not been read. */
const bell = ({ page }: App) => page.getByRole('button', { name: /^消息/ });

test('users read their messages, whose counts stand at the bell', async ({ app }) => {
  await app.open({ width: 360, hasPast: true, startsOn: '首页' });
  await app.enter();
  // Delays one of the counts, and has to be set before the login asks for it.
  await app.trouble('/info/info-user-letter-do/readCount', { delay: 2000 });
  await app.logIn();
  // There is no number before all of them are counted.
  const count = bell(app).getByText(/\d/);
  // `innerText` waits for the first number and reads it once. A retrying check would forgive a
  // smaller number shown too early.
  expect(await count.innerText()).toBe('99+');
  await app.tap(bell(app));
  await app.sees('99+', '系统维护通知', '未读');
  await app.tap('全部已读');
  await app.seesNot('未读');
  // What others have done keeps its count, which may be as large.
  await expect(app.page.getByRole('tab', { name: '系统通知', exact: true })).toBeVisible();
  await app.tap('互动');
  await app.sees(/[赞评]/, '未读');
  await app.back();
  await app.sees(/^\d\d\+?$/);

  await app.tap(bell(app));
  await app.sees('隐私政策更新');
  await app.seesNot('未读');
  await app.tap('隐私政策更新');
  await app.sees('我们重视您的隐私');
  await app.back();
  await app.sees('系统维护通知');
});

test('a newcomer has one letter, and nothing that others have done', async ({ app }) => {
  await app.open({ startsOn: '首页' });
  await app.enter();
  await app.tap(bell(app));
  await app.tap('已阅读并同意');
  await app.tap('本机号码一键登录');
  await app.tap('跳过');
  // Set after the login, just before the list is asked for. The retry then gets its answer.
  await app.trouble('/info/info-user-letter-do/list', { code: 500 });
  await app.tap(bell(app));
  await app.tap('重新加载');
  await app.sees('欢迎来到 Morvane');
  await app.swipe('left');
  await app.sees('暂无互动消息');
});
