import { expect } from '@playwright/test';
import sharp from 'sharp';
import type { App } from './driver/App.ts';
import { test } from './driver.ts';

/** Chooses photos from the album for the control of this name. */
async function addPhotos(app: App, control: string, count = 1) {
  const photo = sharp({ create: { width: 60, height: 40, channels: 3, background: 'gold' } });
  const file = { name: 'a.png', mimeType: 'image/png', buffer: await photo.png().toBuffer() };
  await app.tap(control);
  const chooser = app.page.waitForEvent('filechooser');
  await app.tap('从手机相册选择');
  await (await chooser).setFiles(Array.from({ length: count }, () => file));
}

const photosOf = (app: App, name: string) => app.page.getByRole('button', { name }).locator('img[src*=uploads]');

test('a user applies to become an expert, and follows the review to its end', async ({ app }) => {
  await app.open({ width: 360, isLoggedIn: true });
  await app.enter();
  await app.tap('我的');
  await app.tap('专家入驻');
  await app.tap(app.page.getByRole('button', { name: /^个人入驻/ }));
  await app.tap('提交申请');
  await app.sees('请添加头像');
  await addPhotos(app, '入驻头像');
  await app.tap('完成');
  await expect(photosOf(app, '入驻头像')).toBeVisible();
  await app.type('专家昵称', '老顾侃球');
  await app.tap('足球和篮球');
  await app.type('专家介绍', '看球二十年');
  await app.type('姓名', '顾明川');
  await app.type('身份证号', '110101199003070011');
  for (const side of ['上传人像面', '上传国徽面']) {
    await addPhotos(app, side);
    await expect(photosOf(app, side)).toBeVisible();
  }
  await addPhotos(app, '添加图片', 2);
  await app.type('联系微信', 'laogu');
  await app.tap('提交申请');
  await app.sees('请同意《自媒体协议》');
  await app.tap('我已阅读并同意');
  await app.trouble('/plan/app-expert-do/apply', { code: 500 });
  await app.tap('提交申请');
  await app.sees('提交失败，请稍后再试');
  await app.tap('提交申请');
  await app.sees('审核中', '申请时间: 2026-03-05 20:30');

  await app.tap('上传图片');
  await expect(app.page.getByLabel('姓名', { exact: true })).toBeDisabled();
  await addPhotos(app, '添加图片');
  await app.sees('图片3');
  await app.back();
  await app.sees('入驻中心');

  await app.advance('49h');
  await app.tap(app.page.getByRole('button', { name: /^个人入驻/ }));
  await app.sees('审核未通过');
  await app.tap('重新申请');
  await app.type('专家昵称', '顾明川');
  await app.tap('我已阅读并同意');
  await app.tap('提交申请');
  await app.sees('审核中');
  await app.back();
  await app.advance('49h');
  await app.tap(app.page.getByRole('button', { name: /^个人入驻/ }));
  await app.sees('审核通过');
  await app.tap('客服微信');
  await app.sees('已复制客服微信号');
});
