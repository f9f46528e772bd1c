import { expect, test, vi } from 'vitest';
import { pages } from '../core/pages';
import { overlay } from '../core/ToastUtils';
import { alipay } from '../platform/alipay';
import { buy } from './buy';
import type { PaySheetController } from './sheet/PaySheetController';
import { handle, listen, openShop, paths } from './testShop';

const pay = (sheet: PaySheetController) => sheet.pay();

test('an open payment that goes through later is not paid again', async () => {
  const { world, item, hold, orders } = openShop();
  const { told } = listen();
  hold(0);
  const bills: string[] = [];
  vi.spyOn(alipay, 'pay').mockImplementation(async certificate => {
    bills.push(certificate);
    return 'open';
  });
  const questions = vi.fn(() => false);
  const tap = () => handle({ sheet: pay, dialog: questions }, buy(item));
  expect(await tap()).toBeNull();
  // The user is asked, and prefers to wait.
  expect(await tap()).toBeNull();
  world.cashier.pay(bills[0]!);
  expect(await tap()).toBe(true);
  expect([bills.length, questions.mock.calls.length, orders().length]).toEqual([1, 2, 1]);
  expect(told).toEqual(['上次支付已确认，开通成功']);
});

test('coins that are gone meanwhile lead to the recharge page, and nothing looks bought', async () => {
  const { item, hold, orders } = openShop();
  const { told } = listen();
  const sheet = (sheet: PaySheetController) => {
    hold(5);
    void sheet.pay();
  };
  expect(await handle({ sheet, dialog: () => true }, buy(item))).toBe(false);
  expect([pages.current, orders(), told]).toEqual(['/my/recharge', [], []]);
});

test('a price that changes below an open sheet is shown, and told, before it is paid', async () => {
  const { item, goods, orders } = openShop();
  const { told, unread } = listen();
  const prices: number[] = [];
  const sheet = (sheet: PaySheetController) => {
    prices.push(sheet.request.price);
    goods.price = 58;
    void sheet.pay();
  };
  expect(await handle({ sheet, dialog: () => true }, buy(item))).toBe(true);
  expect([prices, orders().map(({ item }) => item.price)]).toEqual([[38, 58], [58]]);
  expect([told, unread]).toEqual([['价格已更新，请重新确认', '开通成功'], []]);
});

test('the reason of the server can be read', async () => {
  const { backend, item, hold } = openShop();
  const { told, unread } = listen();
  hold(0);
  backend.trouble.next(paths.bill, { code: 500, text: '支付通道维护中' });
  expect(await handle({ sheet: pay, dialog: () => true }, buy({ ...item, tellsClosing: true }))).toBe(false);
  expect([told, unread]).toEqual([['支付通道维护中'], []]);
});

test('a sheet that another page has covered gives way to the next purchase', async () => {
  const { item, orders } = openShop();
  const first = buy(item);
  await vi.waitUntil(() => pages.top?.kind === 'sheet');
  await vi.waitUntil(() => !overlay.item);
  void pages.push('/my/recharge');
  expect(await handle({ sheet: pay, dialog: () => true }, buy(item))).toBe(true);
  expect([await first, orders().length, pages.openPages.map(({ kind }) => kind)]).toEqual([false, 1, ['page', 'page']]);
});
