/*
 * Changes settings and checks what outlasts a restart. The first test removes the stored
 * configuration from the phone, so that the switches can only come back from the server. The
 * second goes the other way and makes the server refuse, so that the way to the service can only
 * come from what the phone has kept.
 */
import { expect } from '@playwright/test';
import { test } from './driver.ts';

test('the switches for notices last, also on another phone', async ({ app }) => {
  await app.open({ width: 360, isLoggedIn: true });
  await app.enter();
  const { page } = app;
  const flip = (name: string) => app.tap(page.getByRole('switch', { name }));
  await app.tap('我的');
  await app.tap('推送设置');
  await app.sees('5/7', '2/2');
  await flip('资讯新闻');
  await app.tap('篮球比赛通知');
  await app.tap('关闭');
  await flip('赛果');
  await app.back();
  // The one flip in the basketball part takes 2/2 to 1/2, while the 5/7 must stay as it was.
  await app.sees('5/7', '1/2');
  await app.tap('底部导航栏震动说明');
  await app.sees('切换底部导航栏时，APP会震动提示哦');
  await app.back();
  await expect(page.getByRole('switch', { name: '底部导航栏震动' })).toBeChecked();

  // Only what the server has been told is there again.
  await page.evaluate(() => {
    // `Object.keys` returns a finished list of names, so removing entries inside the loop skips
    // none. Keys without "config" in their name stay.
    for (const key of Object.keys(localStorage)) if (/config/i.test(key)) localStorage.removeItem(key);
  });
  await app.restart();
  await app.enter();
  await app.follow('/my/pushSetting');
  await app.sees('1/2');
  await expect(page.getByRole('switch', { name: '资讯新闻' })).not.toBeChecked();
  // This one switch takes the kinds of notices off the page, but not the vibration of the bar,
  // which is no notice.
  await flip('消息通知设置');
  await app.seesNot('资讯新闻', '足球比赛通知');
  await app.sees('底部导航栏震动');
});

test('a new version is pointed out once, and the service and the agreements can be reached', async ({ app }) => {
  await app.takePhone({ width: 360, offers: ['update'] });
  await app.follow('/my/setting');
  // The anchors matter: '新' is also part of '发现新版本9.0.0', and only the badge consists of nothing
  // else.
  await app.sees('发现新版本9.0.0', /^新$/);
  await app.tap('检查更新');
  await app.sees('当前设备无法安装新版本');
  await app.seesNot(/^新$/);
  await app.tap('关于我们');
  await app.sees('Morvane', '版本:2.4.0 (local)');
  await app.tap('未成年协议隐私保护协议');
  await app.sees('适用对象');

  await app.follow('/my/contact');
  // Only the server knows of that way.
  await app.sees('联系在线客服');
  // Set after the page has shown the entry once. From here on a restart gets no new list, and the
  // entry must still be there.
  await app.trouble('/resource/app-do/list', { code: 500, always: true });
  await app.restart();
  await app.enter();
  await app.follow('/my/contact');
  await app.tap('联系在线客服');
  await app.tap('联系客服');
  await app.sees('当前设备无法打开微信客服');
});
