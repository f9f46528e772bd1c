import { expect } from '@playwright/test';
import { test } from './driver.ts';

test('a user finds an answer, writes to the service and reads what it says', async ({ app }) => {
  await app.open({ width: 360, isLoggedIn: true });
  await app.enter();
  await app.tap('我的');
  await app.trouble('/info/app-help-suggest/helpList', { code: 500 });
  await app.tap('帮助与反馈');
  await app.tap('重新加载');
  await app.tap('充值问题');
  await app.tap('充值有哪些套餐？');
  await app.sees('问题详情', '128元');
  await app.tap(app.page.getByRole('link'));
  await app.sees('球币充值');
  await app.back();
  await app.back();

  await app.tap('我要反馈');
  await app.tap('数据错误');
  await app.type('问题描述', '比分少了一个球');
  await expect(app.page.getByRole('button', { name: '提交' })).toBeDisabled();
  await app.type('问题描述', '诺登堡的比赛比分少了一个球');
  await app.tap('提交');
  await app.sees('反馈成功', '帮助与反馈');
  await app.tap('反馈记录');
  await app.sees('未回复', '诺登堡的比赛比分少了一个球');
  await app.back();
  await app.advance('4h');
  await app.tap('反馈记录');
  await app.sees('已回复', '处理结果：');
  await app.tap(app.page.getByRole('button', { name: /数据错误/ }));
  await app.sees('反馈详情', '2026-03-05 23:30');
});

test('a plan is reported with what is wrong about it', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  await app.openPlan({ isCanRead: 1 });
  await app.tap('举报观点');
  await app.sees('我要举报');
  await app.tap('疑似抄袭他人方案');
  await app.type('问题描述', '和另一位专家的方案完全一样');
  await app.tap('提交');
  await app.sees('反馈成功', '举报观点');
  await app.follow('/my/feedback/history');
  await app.sees(/^方案ID：\d+\n专家名称：.+\n举报原因：疑似抄袭他人方案/);
});
