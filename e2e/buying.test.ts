import { test } from './driver.ts';

test('a reader becomes a member with coins, and prolongs it with money', async ({ app }) => {
  await app.open({ width: 360 });
  await app.enter();
  await app.logIn();
  await app.follow('/home/vip');
  await app.tap('立即开通');
  await app.sees('38.00 球币');
  await app.tap('确认支付');
  await app.sees('开通成功');

  await app.tap('季度包 98球币');
  await app.tap('立即续费');
  await app.sees('98.00 球币', '62.00球币(需充值36.00)', '支付宝支付');
  await app.tap('确认支付');
  await app.tap('取消付款');
  await app.sees('取消支付');
  await app.tap('确认支付');
  await app.sees('36.00', '开通会员');
  await app.tap('确认付款');
  await app.sees('支付成功');
  await app.seesNot('确认支付');
});
