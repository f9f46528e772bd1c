/*
 * Follows a guest from a tap on a star through the login by SMS to a followed match that outlasts
 * a restart. The steps build on one another: the picture code leads to the SMS, and the SMS code
 * to the login.
 */
import { expect } from '@playwright/test';
import { test } from './driver.ts';

const phone = '13800138000';

test('a reader who taps a star logs in with an SMS code, and then the star can be set', async ({ app }) => {
  await app.open();
  await app.enter();
  await app.tap('关注比赛');
  await app.tap('短信登录');

  await app.type('手机号', phone);
  await app.tap('下一步');
  await app.tap('同意并登录');
  await app.type('验证码', 'x');
  await app.tap('确定');
  await app.sees('验证码错误');
  await app.type('验证码', await app.readCaptcha());
  await app.tap('确定');

  await app.sees('输入验证码', phone, /^重发验证码（\d+秒）$/);
  // Moves the app's clock on, so the countdown ends without a real minute of waiting.
  await app.advance('1m');
  await app.tap('重发验证码');
  await app.sees(/^重发验证码（\d+秒）$/);
  const code = await app.readSms(phone);
  // The refusal comes a second late, so the right code is typed while the wrong one may still
  // await its answer.
  await app.trouble('/user/usr-do/login', { code: 500, text: '验证码错误', delay: 1000 });
  await app.type('验证码', '000000');
  await app.type('验证码', code);
  await app.sees('验证码错误');
  await app.type('验证码', code);

  await app.sees('输入邀请人');
  await app.back();
  await app.enter();
  await app.seesNot('输入邀请人', '手机号登录');
  await app.tap('关注比赛');
  const star = app.page.getByRole('button', { name: '关注比赛', exact: true, pressed: true });
  // This list comes from the server, which has to know of the match before the app ends.
  await app.tap('关注');
  await expect(star.first()).toBeInViewport();
  await app.restart();
  await app.enter();
  await expect(star).toHaveCount(1);
});
