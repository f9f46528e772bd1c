/*
 * Plays purchases whose outcome stays open for a while, and checks that the payment is neither
 * forgotten, nor made twice, nor called a failure. The function open prepares the shop, collects
 * what the pay service is asked for in bills and the first argument of each dialog in dialogs. A
 * tap runs buy, which gives true for a purchase, false when nothing was bought and null while the
 * outcome is unknown. Most tests leave a payment behind and tap again to see what the app makes of
 * it.
 */
import { expect, test, vi } from 'vitest';
import { cashierOf } from '../../backend/payments/Cashier';
import { couponsOf } from '../../backend/payments/Coupon';
import { coinsOf } from '../../backend/payments/Ledger';
import { pages } from '../core/pages';
import { wait } from '../core/wait';
import { ConfirmDialog } from '../kit/dialog/ConfirmDialog';
import { alipay, type PayOutcome } from '../platform/alipay';
import { buy } from './buy';
import { RechargeController } from './recharge/RechargeController';
import type { PaySheetController } from './sheet/PaySheetController';
import { handle, listen, openShop, paths } from './shop.fixture';

const pay = (sheet: PaySheetController): unknown => sheet.pay();
/**
 * Has to be called more than once to do its work: a call in another phase pays, and a later one
 * that finds the phase "paying" closes the page on top.
 */
const closeWhilePaying = (sheet: PaySheetController) => (sheet.phase === 'paying' ? pages.top!.close() : sheet.pay());

/** A shop whose first order gets no answer. Nobody pays what the pay service is asked for, until `payBill` does. */
function open(coins: number) {
  const shop = openShop();
  shop.hold(coins);
  const bills: string[] = [];
  const onBill = vi.fn();
  vi.spyOn(alipay, 'pay').mockImplementation(async certificate => {
    // Noted before onBill runs, so that a payBill called from within onBill finds its certificate.
    bills.push(certificate);
    onBill();
    return 'open';
  });
  const { told } = listen();
  const dialogs: string[] = [];
  // Taken before the spies replace them, so that noting calls the real dialogs and not itself
  // without end.
  const { alert, singleBUTTON } = ConfirmDialog;
  const noting =
    <Question extends [string, ...unknown[]], Answer>(ask: (...question: Question) => Answer) =>
    (...question: Question) => {
      dialogs.push(question[0]);
      return ask(...question);
    };
  vi.spyOn(ConfirmDialog, 'alert').mockImplementation(noting(alert));
  vi.spyOn(ConfirmDialog, 'singleBUTTON').mockImplementation(noting(singleBUTTON));
  return {
    ...shop,
    told,
    dialogs,
    bills,
    onBill,
    // Pays the oldest bill in the list at the time of the call, so a test can shift the list to
    // have a later one paid.
    payBill: () => cashierOf(shop.world).pay(bills[0]!),
    /** Unless told otherwise, the user confirms what the sheet shows, and prefers to wait when asked about the last order. */
    tap: (sheet = pay, item = shop.item, insists = false) => handle({ sheet, dialog: () => insists }, buy(item)),
  };
}

test.each([
  ['coins', 100, { late: 26_000 }],
  ['coins, by way of a gateway that gives up', 100, { late: 26_000, status: 504 }],
  ['money', 0, {}],
])('an order in %s that goes through late is never called a failure, nor paid again', async (_, coins, trouble) => {
  const { backend, payBill, bills, told, dialogs, tap, orders } = open(coins);
  backend.trouble.next(paths.order, trouble);
  // Both taps fall before the order is known to have gone through: the first ends with the dialog
  // that the result is being confirmed, the second with the one about the last payment.
  expect(await tap()).toBeNull();
  expect(await tap()).toBeNull();
  await wait(26_000);
  // An order paid in coins asks nothing of the pay service, so there is a bill in the money case
  // alone.
  if (bills.length) payBill();
  expect(await tap()).toBe(true);
  expect(dialogs).toEqual(['支付结果确认中', '上一笔支付正在确认中']);
  expect([told, orders().length, bills.length]).toEqual([['上次支付已确认，开通成功'], 1, coins ? 0 : 1]);
});

test('whoever sees that the last order has arrived, and wants more, gets the sheet, which takes nothing by itself', async () => {
  const { backend, vip, itemOf, told, tap, orders } = open(100);
  backend.trouble.next(paths.order, { late: 26_000 });
  await tap();
  await wait(26_000);
  // The items for the taps below are made after this reload, not taken from the shop as it was at
  // first.
  await vip.reload();
  // Goes back without paying, which must leave the orders at one; the second order comes from the
  // explicit pay below.
  expect(await tap(() => pages.back(), itemOf())).toBe(false);
  expect([told, orders().length]).toEqual([['上次支付已到账\n有效期至2026-04-12'], 1]);
  expect(await tap(pay, itemOf())).toBe(true);
  expect(orders()).toHaveLength(2);
});

test.each([
  ['at once', true, ['支付金额已存入球币余额'], []],
  ['later', false, ['支付结果确认中'], ['上次支付的金额已存入球币余额']],
])('money that comes %s and buys nothing is told as coins', async (_, atOnce, dialogs, told) => {
  const shop = open(1);
  const [coupon] = couponsOf(shop.me);
  // The bill is for 38 - 5 - 1 = 32 coins. With the one that was there this makes 33, too few for
  // the full 38 once the coupon is gone, so no order comes about.
  const settle = () => {
    // What the coupon has lowered can't be bought without it.
    coupon!.orderId = 'elsewhere';
    shop.payBill();
  };
  // Settles while the pay service is still being asked, so the first tap already knows the end and
  // gives false. Otherwise it gives null, and the next tap tells the rest.
  if (atOnce) shop.onBill.mockImplementation(settle);
  expect(await shop.tap()).toBe(atOnce ? false : null);
  if (!atOnce) settle();
  // 38 coins, of which a coupon has saved 5 and one was there.
  expect(coinsOf(shop.me).balance).toBe(33);
  await shop.tap(() => pages.back());
  expect([shop.dialogs, shop.told, shop.orders()]).toEqual([dialogs, told, []]);
});

// With 5 coins there and 5 saved by the coupon, the item asks the pay service for 38 - 10 = 28,
// just what the recharge below enters.
test('coins that are bought for the same amount are not taken for the payment that is still open', async () => {
  const { dialogs, tap, payBill, bills, me, orders } = open(5);
  await tap();
  const recharge = pages.top!.own(new RechargeController());
  recharge.onAgree();
  recharge.enter('28');
  const over = recharge.buyAmount();
  await vi.waitUntil(() => pages.top?.kind === 'sheet');
  pages.top!.close(true);
  await vi.waitUntil(() => pages.top?.kind === 'dialog');
  pages.top!.close(true);
  await over;
  // Drops the bill of the item, so that payBill settles the recharge: 5 + 28 = 33 coins, enough
  // for the item, yet its own payment is still open.
  bills.shift();
  payBill();
  expect(coinsOf(me).balance).toBe(33);
  expect(await tap()).toBeNull();
  expect([dialogs.at(-1), orders()]).toEqual(['上一笔支付正在确认中', []]);
});

test('a payment that the user gives up late does not let the next one be forgotten', async () => {
  const { dialogs, tap } = open(0);
  let end!: (outcome: PayOutcome) => void;
  // Holds back the answer to the first payment alone. The second, on which the user insists, gets
  // the usual "open", and the late cancellation of the first must not clear it.
  vi.mocked(alipay.pay).mockReturnValueOnce(new Promise(resolve => (end = resolve)));
  await tap(closeWhilePaying);
  await tap(pay, undefined, true);
  end('cancelled');
  await tap();
  expect(dialogs.slice(-2)).toEqual(['支付结果确认中', '上一笔支付正在确认中']);
});

test('whoever gives up a payment while the app looks for its end hears that nothing was bought', async () => {
  const { backend, dialogs, told, tap } = open(0);
  let end!: (outcome: PayOutcome) => void;
  vi.mocked(alipay.pay).mockReturnValueOnce(new Promise(resolve => (end = resolve)));
  // Cancels as a side effect of editing the answer, which it returns unchanged. The empty trouble
  // is spent on the first request for the profile, so this one meets the second.
  const giveUp = (profile: unknown) => {
    end('cancelled');
    return profile;
  };
  // The app asks for the balance before it opens the sheet, and again as it looks.
  for (const trouble of [{}, { edit: giveUp }]) backend.trouble.next(paths.profile, trouble);
  expect(await tap(closeWhilePaying)).toBe(false);
  expect([dialogs, told]).toEqual([[], ['支付已取消，未购买']]);
});
