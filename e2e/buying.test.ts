import { test } from './driver.ts';

test('a guest becomes a member with coins, and prolongs the membership with money', async ({ app }) => {
  await app.open({ width: 360 });
  await app.enter();
  await app.logIn();
  await app.follow('/home/vip');
  await app.sees('开通会员，畅享权益', '开通可用');
  await app.tap('立即开通');
  await app.sees('38.00 球币', '暂无可用');
  await app.tap('确认支付');
  await app.sees('开通成功');
  await app.sees('2026-04-04 到期', '去查看');

  await app.tap('季度包');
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
  await app.sees('2026-07-03 到期');
});

test('a member pays with the proposed coupon, or without one', async ({ app }) => {
  await app.open({ hasPast: true });
  await app.enter();
  await app.logIn();
  await app.follow('/home/vip');
  await app.tap('立即续费');
  await app.sees('33.00 球币', '38.00球币', '-5.00球币');
  await app.tap('优惠券');
  await app.sees('选择优惠券', '满30球币可用');
  await app.tap('不使用优惠券');
  await app.sees('38.00 球币', '不使用优惠券');
  await app.tap('优惠券');
  await app.tap('通用满减券');
  await app.tap('确认支付');
  await app.sees('续费成功');
  await app.tap('立即续费');
  await app.sees('38.00 球币');
});
