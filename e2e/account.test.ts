import { expect } from '@playwright/test';
import sharp from 'sharp';
import { test } from './driver.ts';

test('a newcomer chooses how they show to others, and who has invited them', async ({ app }) => {
  await app.open({ width: 360 });
  await app.enter();
  await app.tap('我的');
  await app.sees('本机号码一键登录');
  await app.back();
  await app.tap('设置');
  await app.sees('编辑资料');
  await app.seesNot('退出登录');
  await app.tap('编辑资料');
  await app.tap('已阅读并同意');
  await app.tap('本机号码一键登录');
  await app.tap('跳过');

  await app.tap('编辑资料');
  await app.sees(/^球迷\d+$/, '您还有7天可绑定邀请人');
  await app.tap('邀请人');
  await app.type('邀请人名称', 'MORVANE');
  await app.tap('确认');
  await app.sees('填写成功', 'MORVANE');
  await app.tap('用户昵称');
  await app.type('昵称', '老球迷');
  await app.tap('完成');
  await app.sees('修改成功', '老球迷');

  const picture = app.page.getByRole('button', { name: '点击更换头像' }).locator('img');
  const before = await picture.getAttribute('src');
  await app.tap('点击更换头像');
  const chooser = app.page.waitForEvent('filechooser');
  await app.tap('从手机相册选择');
  const photo = sharp({ create: { width: 300, height: 400, channels: 3, background: 'gold' } });
  await (await chooser).setFiles({ name: 'a.png', mimeType: 'image/png', buffer: await photo.png().toBuffer() });
  await expect(app.page.getByTestId('cropper')).toBeVisible();
  await app.tap('完成');
  await app.sees('修改头像成功!');
  await expect(picture).not.toHaveAttribute('src', before!);
  await app.tap('点击更换头像');
  await app.sees('30日后可以修改头像');
  await app.back();
  await app.back();
  await app.sees('老球迷');
});

test('a follow leads to the verification, and who then cancels the account is gone and begins anew', async ({
  app,
}) => {
  await app.open({ width: 360, isLoggedIn: true });
  await app.enter();
  await app.trouble('/user/usr-do/matchFocusUpdate', { code: 1003 });
  await app.tap('关注比赛');
  await app.tap('立即认证');
  await app.tap('获取验证码');
  await app.sees(/^\d+秒后$/);
  await app.back();
  await app.tap('我的');
  await app.tap('设置');
  await app.tap('账号与安全');
  await app.sees('未认证');
  await app.tap('实名认证');
  await app.sees(/^\d+秒后$/);
  const phone = await app.page.evaluate(() => localStorage.getItem('phone-number')!);
  await app.type('姓名', '林一鸣');
  await app.type('身份证号', '110101199003070011');
  await app.type('验证码', await app.readSms(phone));
  await app.tap('确认提交');
  await app.sees('已完成实名认证', '林一鸣', '110***********0011');
  await app.back();
  await app.sees('已认证');

  await app.tap('账号关联');
  await app.tap('绑定微信账号');
  await app.tap('拒绝');
  await app.tap('绑定微信账号');
  await app.tap('允许');
  await app.sees('解绑微信账号');
  await app.tap('解绑微信账号');
  await app.tap('确定');
  await app.sees('绑定微信账号');
  await app.back();

  await app.tap('账号注销');
  await app.tap('确定');
  await app.sees('登录/注册', '0.00');
  await app.seesNot('设置个性签名', '退出登录');
  await app.tap('登录/注册');
  await app.tap('已阅读并同意');
  await app.tap('本机号码一键登录');
  await app.sees('输入邀请人');
  await app.tap('跳过');

  // Without a reply the login tells, which ends with the account.
  await app.tap('设置');
  await app.tap('账号与安全');
  await app.trouble('/user/usr-do/cancel', { status: 502 });
  await app.tap('账号注销');
  await app.tap('确定');
  await app.sees('本机号码一键登录');
  await app.back();
  await app.sees('登录/注册', '0.00');
});

test('an account can be cancelled though its profile does not come', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  await app.trouble('/user/usr-do/userInfo', { code: 500, always: true });
  await app.follow('/my/setting');
  await app.tap('账号与安全');
  await app.sees('****');
  await app.tap('账号注销');
  await app.tap('确定');
  await app.seesNot('账号注销', '退出登录');
});

test('a picture that the server offers shows everywhere once it is taken', async ({ app }) => {
  await app.open({ width: 360, isLoggedIn: true });
  await app.enter();
  await app.tap('我的');
  await app.tap('设置');
  await app.tap('编辑资料');
  await app.tap('点击更换头像');
  await app.tap('选一张');
  await app.sees('头像7');
  await app.tap('确认替换');
  await app.sees('头像未更改');
  await app.tap('头像3');
  await app.trouble('/user/usr-do/avatarUpdate', { status: 502 });
  await app.tap('确认替换');
  await app.sees('头像替换成功', '点击更换头像');
  await app.back();
  await app.back();
  await expect(app.page.getByRole('button', { name: /^球迷/ }).locator('img').first()).toHaveAttribute('src', /9003/);
});
