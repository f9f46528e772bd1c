import { arrived } from './driver/touch.ts';
import { test } from './driver.ts';

test('a guest becomes a member with coins, and prolongs the membership with money', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  await app.trouble('/user/app-user-vip/vip', { code: 500 });
  await app.follow('/home/vip');
  await app.sees('开通会员，畅享权益', '开通可用');
  await app.tap('重新加载');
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
  await app.takePhone({ hasPast: true, isLoggedIn: true });
  await app.follow('/home/vip');
  for (let i = 0; i < 2; i++) await app.trouble('/user/usr-coupon-do/canUseCouponList', { status: 502 });
  await app.tap('立即续费');
  await app.sees('加载失败，请检查网络');
  await app.tap('立即续费');
  await app.sees('38.00 球币', '加载失败，本次不使用');
  await app.tap('关闭');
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

test('coins are bought with a package or any amount, and listed by month', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  await app.follow('/my/recharge');
  await app.sees('100.00');
  await app.tap('充值');
  await app.sees('请输入金额');
  await app.type('充值金额', '012');
  await app.type('充值金额', '12345');
  await app.tap('充值');
  await app.sees('请先同意《用户充值协议》');
  await app.tap('充值即代表您已同意');
  await app.tap('充值');
  await app.sees('确认充值', '1234.00 球币', '合计充值1234.00球币');
  await app.tap('确认支付');
  await app.endPayment({ status: '4000', isPaid: false });
  await app.tap('确认付款');
  await app.sees(/您本次支付失败/, '联系客服');
  await app.tap('取消');
  await app.sees('100.00');

  await app.tap('70球币');
  await app.sees('68.00 球币', '合计充值70.00球币');
  await app.tap('确认支付');
  await app.tap('确认付款');
  await app.sees('您本次支付成功', '170.00');
  await app.tap('我知道了');
  await app.tap('明细');
  await app.sees('2026年3月', '+70.00', '余额 170.00');
  await app.trouble('/user/usr-do/gold/detailInfo', { code: 500 });
  await app.tap('+70.00');
  await app.tap('重新加载');
  await app.sees('订单详情', '交易成功', '支付宝');
});

test('a payment whose end is open is never called a failure, and not paid twice', async ({ app }) => {
  await app.takePhone({ isLoggedIn: true });
  await app.follow('/home/vip');
  await app.tap('年度包');
  await app.tap('立即开通');
  await app.tap('确认支付');
  await app.endPayment({ status: '8000', isPaid: false });
  await app.tap('确认付款');
  await app.sees('支付结果确认中');
  await app.tap('知道了');
  await app.tap('立即开通');
  await app.sees('上一笔支付正在确认中');
  await app.tap('取消');

  await app.tap('月度包');
  await app.trouble('/user/app-user-vip/pay', { status: 502 });
  await app.tap('立即开通');
  await app.tap('继续购买');
  await app.tap('确认支付');
  await app.sees('开通成功');
  await app.sees('2026-04-04 到期');
});

test('a payment that was out when the phone ended the app is not forgotten', async ({ app }) => {
  await app.takePhone({ isLoggedIn: true });
  await app.follow('/home/vip');
  await app.tap('年度包');
  await app.tap('立即开通');
  await app.tap('确认支付');
  await app.sees('确认付款');

  await app.restart();
  await app.enter();
  await app.follow('/home/vip');
  await app.tap('立即开通');
  await app.sees('上一笔支付正在确认中');
  await app.tap('继续购买');
  await app.tap('确认支付');
  await app.sees('开通成功');
});

test('an order that the server carries out long after is found, and not sold twice', async ({ app }) => {
  await app.takePhone({ width: 360, isLoggedIn: true });
  await app.follow('/home/vip');
  await app.tap('立即开通');
  await app.trouble('/user/app-user-vip/pay', { late: 8000, status: 504 });
  app.expectError(/504/);
  await app.tap('确认支付');
  await app.sees('支付结果确认中', /请勿重复支付/);
  await app.tap('知道了');
  await app.tap('立即开通');
  await app.sees('上一笔支付正在确认中');

  await app.page.waitForTimeout(5000);
  await app.restart();
  await app.enter();
  await app.follow('/home/vip');
  await app.sees('2026-04-04 到期');
  await app.tap('立即续费');
  await app.sees('上次支付已到账 有效期至2026-04-04', '确认支付');
  // The second of two quick taps reaches nothing below that notice.
  await arrived(app.page);
  const { x, y } = (await app.page.getByRole('button', { name: '确认支付' }).boundingBox())!;
  for (let i = 0; i < 2; i++) {
    await app.page.touchscreen.tap(x + 5, y + 5);
    await app.page.waitForTimeout(150);
  }
  await app.tap('关闭');
  await app.seesNot('确认支付');
  await app.sees('2026-04-04 到期');
});

test('whoever has long been here finds all orders and coupons', async ({ app }) => {
  await app.takePhone({ width: 360, hasPast: true, isLoggedIn: true });
  await app.follow('/my/purchase');
  await app.sees('已退款', /^本单享受首购不中退款/);
  await app.tap('复制订单编号');
  await app.sees('已复制订单编号');
  await app.seesNot('已复制订单编号');
  await app.tap('本单享受首购不中退款');
  await app.tap('知道了');
  await app.swipe('left');
  await app.sees('阶段三');
  await app.seesNot('阶段二');
  await app.tap('全部');
  await app.sees('阶段二', '阶段一');
  await app.tap('收起');
  await app.seesNot('阶段二');
  await app.tap('阶段三');
  await app.sees('计划详情', '阶段二');
  await app.back();
  await app.tap('大数据');
  await app.sees('单条解锁', '选项建议：');
  await app.tap('会员');
  await app.sees('30天套餐');
  await app.tap('立即续费');
  await app.sees('会员中心');

  await app.follow('/my/coupons');
  await app.sees('仅剩 03:', /^待生效/);
  await app.tap('已过期/已使用券');
  await app.sees('已使用/已过期券', '会员立减券');
  await app.back();
  await app.tap('去使用');
  await app.sees('会员中心');
});
