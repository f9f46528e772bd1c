import { expect } from '@playwright/test';
import { test } from './driver.ts';

const locked = '开通查看所有情报';
const odds = /^\d+\.\d\d$/;

test('whoever pays for the overseas reports reads them in the list and on their matches', async ({ app }) => {
  await app.takePhone({ width: 360, hasPast: true });
  await app.follow('/match/secretList');
  await app.sees(/^共计\d+条$/, locked, '18.00球币', '立即开通');
  // A guest may look at the offer, and has to log in for it.
  await app.tap(locked);
  await app.sees('购买须知', '18.0球币');
  await app.tap('立即支付');
  await app.tap('已阅读并同意');
  await app.tap('本机号码一键登录');
  await app.tap('跳过');
  await app.sees('购买须知');
  await app.back();
  await app.sees('13.00球币', '18.00球币', /^到期时间/);

  // The card leads to its match, where one lock stands for all.
  const card = app.page.getByRole('button', { name: / VS .* 限时免费$/ }).first();
  await card.tap({ position: { x: 100, y: 12 } });
  await app.tap('开通查看2篇情报');
  await app.tap('立即开通');
  await app.tap('7天');
  await app.trouble('/info/app-reveal/order', { code: 500 });
  await app.tap('立即支付');
  await app.tap('确认支付');
  await app.sees('请求被拒绝', '购买须知');
  await app.tap('1天');
  await app.tap('立即支付');
  await app.sees('13.00 球币');
  await app.tap('确认支付');
  await app.sees('购买成功', '立即续费', /^\[[足篮]\] \d/);
  await app.seesNot(locked);
  await app.back();
  await app.sees('海外情报', odds);
  await app.seesNot('开通查看2篇情报');
});

for (const event of ['a pull under way', 'a lost reply', 'the back key'] as const) {
  test(`what has been paid is open at once in spite of ${event}`, async ({ app }) => {
    const list = '/info/app-reveal/revealList';
    await app.takePhone({ width: 360, hasPast: true, isLoggedIn: true });
    await app.follow('/match/secretList');
    await app.sees(locked, '立即开通');
    if (event === 'a pull under way') {
      await app.trouble(list, { delay: 9000 });
      await app.pull();
    }
    await app.tap(locked);
    await app.tap('1天');
    await app.tap('立即支付');
    if (event === 'a lost reply') await app.trouble(list, { code: 500 });
    if (event === 'the back key') await app.trouble('/info/app-reveal/order', { delay: 13_000 });
    await app.tap('确认支付');
    if (event === 'the back key') {
      // By then the order is out.
      await app.page.waitForTimeout(4000);
      await app.back();
      await app.sees(locked);
    }
    await app.sees('购买成功');
    await app.sees('立即续费', /^\[[足篮]\] \d/);
    // The answer from before the purchase comes last, and changes nothing.
    if (event === 'a pull under way') await app.page.waitForTimeout(9000);
    await app.sees(/^\[[足篮]\] \d/);
    await app.seesNot(locked);
  });
}

test('a list that is being renewed still goes on at its end', async ({ app }) => {
  await app.takePhone();
  await app.follow('/match/secretList');
  await app.sees(/^共计\d+条$/, locked);
  await app.tap(locked);
  await app.sees('购买须知');
  // Whoever comes back gets the list anew, unseen.
  await app.trouble('/info/app-reveal/revealList', { delay: 3000 });
  await app.back();
  await app.seesNot('购买须知');

  const list = app.page.locator('[data-scroller]:not([aria-hidden=true] *):visible').last();
  const toEnd = () =>
    list.evaluate(element => {
      element.scrollTop = element.scrollHeight;
      return element.scrollHeight;
    });
  await toEnd();
  await app.page.waitForTimeout(500);
  const height = await toEnd();
  await expect.poll(() => list.evaluate(element => element.scrollHeight)).toBeGreaterThan(height + 1000);
});

test('reports on past matches are free, and a failure takes nothing from the list', async ({ app }) => {
  await app.takePhone();
  await app.trouble('/info/app-reveal/revealList', { code: 500 });
  await app.follow('/match/secretList');
  await app.tap('重新加载');
  await app.sees(locked);
  await app.tap('已完结');
  await app.sees('命中', odds);
  await app.trouble('/info/app-reveal/revealList', { code: 500 });
  await app.trouble('/info/app-reveal/revealPrice', { code: 500 });
  await app.pull();
  await app.sees('刷新失败');
  await app.sees('命中', '18.00球币');
});
