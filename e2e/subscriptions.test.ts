/*
 * Goes through the subscription to an expert, from either the article or the expert's page, and
 * checks where the way back leads. Two further tests guard the pages around it: links inside an
 * article must stay dead, and a list left in the middle of a pull must lie in its place on return.
 * The expert for 0 coins is used for paying, so the tests need no balance.
 */
import { expect } from '@playwright/test';
import { touch } from './driver/touch.ts';
import { test } from './driver.ts';

test('a reader subscribes to an expert, and then reads all their articles', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  await app.follow('/pick/subs');
  await app.sees('订阅人数', '文章数');
  // The one who takes nothing.
  await app.tap(app.page.getByRole('button', { name: / 0球币 / }));
  await app.tap(app.page.getByRole('button', { name: /^今日精选/ }).first());
  await app.sees('以下文字为付费内容', '付费可查看比赛分析', '限时免费');
  await app.tap('订阅TA');
  await app.sees('专家订阅权益', '订阅须知', /专享服务$/);
  await app.tap('立即支付');
  await app.sees('0.00 球币');
  // Closing the dialog counts as a failed purchase, but the offer stays open for a second attempt.
  await app.tap('关闭');
  await app.sees('购买失败', '专家订阅权益');
  // Waits until the message has gone, so that it can't lie over the button that is tapped next.
  await app.seesNot('购买失败');
  await app.tap('立即支付');
  await app.tap('确认支付');
  await app.sees('订阅成功', '去续期');
  await app.back();
  // `\s?` allows for white space between the characters, which a plain text search wouldn't find.
  await app.sees(/理\s?性\s?参\s?考/);
  await app.seesNot('以下文字为付费内容', '订阅TA');
  await app.tap(app.page.locator('article img').last());
  // The pictures of the article have no better name.
  const gallery = app.page.getByRole('dialog', { name: '图片' });
  await expect(gallery).toBeVisible();
  await app.back();
  await expect(gallery).toBeHidden();
  // The gallery took its own step back. The next two lead from the article to the expert and from
  // there to the list, so the payment has left no page in between.
  await app.back();
  await app.back();
  await app.sees('去续订', /^当前有\d+篇订阅文章可供查看$/);
});

test('whoever subscribes on the page of an expert leaves it with one step back', async ({ app }) => {
  await app.takePhone({ isLoggedIn: true });
  await app.follow('/pick/subs');
  await app.page.getByRole('button', { name: / 0球币 / }).tap();
  await app.tap('订阅TA');
  await app.sees('限时免费');
  await app.tap('立即支付');
  await app.tap('确认支付');
  await app.sees('订阅成功', '去续期');
  // One step has to lead from the success past the expert's page to the list.
  await app.back();
  await app.sees('订阅人数');
});

test('no link in the text of an expert leads anywhere', async ({ app }) => {
  await app.open();
  await app.enter();
  // Holds both kinds of link: an area that covers the whole 300 by 300 image, and an ordinary
  // anchor. Each points to a page that exists, so a working link would be noticed.
  const summary = `<img src="/assets/image/logo.png" usemap="#map" width="300" height="300">
    <map name="map"><area shape="rect" coords="0,0,300,300" href="/html/privacyPolicy.html"></map>
    <p><a href="/my/contact">QQ</a></p>`;
  const article = { id: 1, title: '一篇文章', read: false, summary };
  await app.trouble('/plan/app-idea/ideaDetail', { always: true, body: JSON.stringify({ c: 200, d: article }) });
  await app.follow('/pick/subscribe/article', '1');
  await expect(app.page.getByRole('main', { name: '一篇文章' })).toBeVisible();
  const address = app.page.url();
  await app.page.getByText('QQ').tap();
  // `force` skips Playwright's checks on the target, which could object because the area of the
  // map takes the tap in place of the image.
  await app.page.locator('img[usemap]').tap({ force: true });
  // That nothing happens can't be waited for. The second gives a late navigation time to show in
  // the address.
  await app.page.waitForTimeout(1000);
  expect(app.page.url()).toBe(address);
  await app.seesNot('客服中心');
});

test('a list that is pulled while another page opens lies in its place on return', async ({ app }) => {
  await app.takePhone({ width: 360 });
  await app.follow('/pick/subs');
  const expert = app.page.getByRole('button', { name: / 0球币 / });
  const place = async () => (await expert.boundingBox())!.y;
  const before = await place();
  // Not awaited on purpose: the finger moves from 300 down to 400 for a second while the lines
  // below open another page.
  const pull = touch(app.page, [[180, 300]], [[180, 400]], 1000);
  // Makes sure that the list has really been pulled down before the other page opens.
  await expect.poll(place).toBeGreaterThan(before);
  // The finger before this one has tapped on it.
  await expert.dispatchEvent('click');
  await app.sees('粉丝');
  // The gesture has to end before the way back, or the finger would still be moving the list when
  // its place is measured.
  await pull;
  await app.back();
  await expect.poll(place).toBe(before);
});
