import { expect, test, vi } from 'vitest';
import { cashierOf } from '../../../backend/payments/Cashier';
import { User } from '../../account/User';
import { pages } from '../../core/pages';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { alipay } from '../../platform/alipay';
import { listen, openShop } from '../shop.fixture';
import { RechargeController } from './RechargeController';

function open() {
  const shop = openShop();
  shop.hold(100);
  return { ...shop, ...listen(), recharge: pages.top!.own(new RechargeController()) };
}

test.each([
  ['paid', true, 170, '您本次支付成功'],
  ['open', true, 170, '支付结果确认中，请勿重复支付'],
  ['open', false, 100, '支付结果确认中，请勿重复支付'],
  ['failed', false, 100, '您本次支付失败！\n如您确认已支付可联系客服'],
  ['cancelled', false, 100, undefined],
] as const)(
  'a double tap recharges once, and a payment that ends %s (money moved: %s) is told as such',
  async (outcome, isPaid, balance, title) => {
    const { world, recharge } = open();
    const answer = vi.spyOn(ConfirmDialog, 'alert').mockResolvedValue(false);
    const pay = vi.spyOn(alipay, 'pay').mockImplementation(async certificate => {
      cashierOf(world).next = { status: '', isPaid };
      cashierOf(world).pay(certificate);
      return outcome;
    });
    recharge.onAgree();
    recharge.enter('70');
    const over = Promise.all([recharge.buyAmount(), recharge.buyAmount()]);
    await vi.waitUntil(() => pages.top?.kind === 'sheet');
    pages.top!.close(true);
    await over;
    await vi.waitUntil(() => User.userInfo?.qiuGold === balance);
    expect([pay.mock.calls.length, answer.mock.calls[0]?.[0]]).toEqual([1, title]);
  },
);

test('nobody pays without an amount, the agreement and a yes', async () => {
  const { recharge, told } = open();
  const pay = vi.spyOn(alipay, 'pay');
  await recharge.buyAmount();
  recharge.enter('12345');
  await recharge.buyAmount();
  recharge.onAgree();
  const over = recharge.buyAmount();
  await vi.waitUntil(() => pages.top?.kind === 'sheet');
  pages.back();
  await over;
  expect([recharge.amount, told]).toEqual(['1234', ['请输入金额', '请先同意《用户充值协议》']]);
  expect(pay).not.toHaveBeenCalled();
});

test('whoever logs in below an open sheet pays nothing for somebody else', async () => {
  const { recharge, logIn, stranger } = open();
  const pay = vi.spyOn(alipay, 'pay');
  recharge.onAgree();
  recharge.enter('70');
  const over = recharge.buyAmount();
  await vi.waitUntil(() => pages.top?.kind === 'sheet');
  logIn(stranger.auth);
  pages.top!.close(true);
  await over;
  expect(pay).not.toHaveBeenCalled();
});

test('a package whose price has changed is refused, and then sold at the new one', async () => {
  const { backend, recharge } = open();
  const pay = vi.spyOn(alipay, 'pay').mockResolvedValue('cancelled');
  backend.trouble.next('/user/usr-do/payItem/rsp', { row: { payAmt: 5 } });
  await recharge.items.reload();
  recharge.onAgree();
  const buy = async () => {
    const over = recharge.buyItem(recharge.items.value![0]!, 0);
    await vi.waitUntil(() => pages.top?.kind === 'sheet');
    pages.top!.close(true);
    await over;
  };
  await buy();
  expect(pay).not.toHaveBeenCalled();
  await vi.waitUntil(() => recharge.items.value![0]!.payAmt === 6);
  await buy();
  expect(pay).toHaveBeenCalledOnce();
});
