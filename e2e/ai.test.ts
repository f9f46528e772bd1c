import { expect } from '@playwright/test';
import type { App } from './driver/App.ts';
import { test } from './driver.ts';

const tomorrow = /06$/;

const showDay = (app: App, day: RegExp) => app.tap(app.page.getByRole('tab', { name: day }));

test('a guest looks at what a model says about the matches of a lottery', async ({ app }) => {
  await app.takePhone({ width: 360 });
  await app.follow('/pick/ai');
  await app.tap(app.page.getByRole('button', { name: /进球雷达/ }));
  await app.sees('工具模型算法已优化升级，请升级最新版本使用！');
  await app.tap('关闭');
  await app.tap(app.page.getByRole('button', { name: /雷达定胆/ }));
  await app.sees('多维数据锁定稳胆', '擅长联赛：', '今天');
  // The rates may come after the line that leads to them: until then a tap does nothing.
  await expect(async () => {
    await app.tap(app.page.getByRole('button', { name: /^擅长联赛/ }));
    await expect(app.page.getByText('命中率', { exact: true })).toBeVisible({ timeout: 1000 });
  }).toPass();
  await app.back();

  const count = async () => Number(/\d+/.exec(await app.page.getByText(/今日共有\d+场比赛/).innerText()));
  const all = await count();
  await app.tap('全部比赛');
  await app.sees('选择比赛类型');
  await app.tap('竞足');
  await app.tap('确定');
  await expect.poll(count).toBeLessThan(all);
  await app.tap('示例');
  await app.sees('示例');
});

test('past midnight a model tells about the new day', async ({ app }) => {
  await app.takePhone({ clock: '2026-03-05T23:50:00' });
  await app.follow('/pick/ai/radar');
  await expect(app.page.getByRole('tab', { name: /05$/ })).toHaveText(/今天/);
  await app.advance('20m');
  await expect(app.page.getByRole('tab', { name: tomorrow })).toHaveText(/今天/);
  await expect(app.page.getByRole('tab', { name: /07$/ })).toBeVisible();
});

test('a user unlocks a pick of a model, and then the whole model', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  await app.follow('/pick/ai/radar');
  await showDay(app, tomorrow);
  await app.sees('全部比赛');
  await app.tap('38球币解锁');
  await app.tap('关闭');
  await app.sees('购买失败');
  await app.seesNot('购买失败');
  await app.tap('38球币解锁');
  await app.tap('确认支付');
  await app.sees('购买成功');
  await app.seesNot('购买成功');
  await app.tap('详情');
  await app.sees('选项建议', '稳胆指数', 'vs', '雷达图');
  await app.back();

  await app.tap('立即开通');
  await app.sees('购买须知', '7天');
  await app.tap('立即支付');
  await app.tap('确认支付');
  await app.sees('立即续费', '到期时间：2026-03-12');
  await app.seesNot('38球币解锁', '购买成功');

  // Whoever logs in at a lock finds it open, and pays nothing.
  await app.expireLogins();
  await app.trouble('/user/usr-do/login', { code: 500 });
  await app.pull();
  await app.sees('短信登录');
  await app.back();
  await app.tap('38球币解锁');
  await app.tap('已阅读并同意');
  await app.tap('本机号码一键登录');
  await app.sees('详情', '立即续费');
  await app.seesNot('38球币解锁', '确认支付');
  await app.follow('/pick/ai');
  await app.sees('(2026.03.12到期)');
});

test('what is bought on the page of a match opens there', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  await app.openMatch({ ai: true, status: '1', planCnt: true }, { tabName: '大数据' });
  const locks = app.page.getByRole('button', { name: /^\d+球币解锁$/ });
  await locks.first().waitFor();
  const count = await locks.count();
  await app.tap(locks.first());
  await app.tap('确认支付');
  await app.sees('购买成功');
  await expect(locks).toHaveCount(count - 1);
});

test('a model can be read although half of it fails to load', async ({ app }) => {
  await app.takePhone();
  for (const path of ['app-stat/aiStat', 'app-stat/league', 'app-ai-order/open', 'app-ai-order/price']) {
    await app.trouble(`/ai/${path}`, { status: 502 });
  }
  await app.trouble('/ai/app/comboList', { status: 502 });
  app.expectError(/502/);
  await app.follow('/pick/ai/combo');
  await app.tap('重新加载');
  await app.sees('2串1 第1组', '球币', '立即开通');
  await showDay(app, /04$/);
  await app.sees(/^2?中1?$/);
});

test('a model that had nothing to tell can be asked again with a pull', async ({ app }) => {
  await app.takePhone();
  await app.trouble('/ai/app/ldList', { body: '{"c":200,"d":null}' });
  await app.follow('/pick/ai/radar');
  await app.sees('暂无数据');
  await app.pull();
  await app.sees('今天');
});
