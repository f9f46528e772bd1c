import { expect, test } from 'vitest';
import { couponsOf } from '../../backend/payments/Coupon';
import { User } from '../account/User';
import { pages } from '../core/pages';
import { buy } from './buy';
import type { PaySheetController } from './sheet/PaySheetController';
import { handle, listen, openShop, paths } from './shop.fixture';

const pay = (sheet: PaySheetController) => sheet.pay();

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

test('nobody pays without their coupon because a reply got lost', async () => {
  const { backend, item, orders } = openShop();
  const { told } = listen();
  backend.trouble.next(paths.coupons, { status: 502 });
  const tap = () => handle({ sheet: pay, dialog: () => true }, buy(item));
  expect([await tap(), orders()]).toEqual([false, []]);
  expect([await tap(), orders()[0]!.gold]).toEqual([true, 33]);
  expect(told).toEqual(['加载失败，请检查网络', '开通成功']);
});

test('nor because another one got lost before, for something else', async () => {
  const { backend, item, orders } = openShop();
  for (const id of ['401', '402']) {
    backend.trouble.next(paths.coupons, { status: 502 });
    await handle({ sheet: pay, dialog: () => true }, buy({ ...item, id }));
  }
  expect(orders()).toEqual([]);
});

test.each([
  ['lost', { status: 502 }, [null, true], [33, 38]],
  ['refused', { code: 500 }, [false, false, true], [33, 38, 38]],
])('coupons that are %s twice keep nobody from buying, and the sheet knows why there are none', async (...row) => {
  const [, trouble, hasCoupons, paid] = row;
  const { backend, item, orders } = openShop();
  for (let i = 0; i < 2; i++) backend.trouble.next(paths.coupons, trouble);
  const shown: (boolean | null)[] = [];
  const sheet = (sheet: PaySheetController) => {
    const { coupons } = sheet.request;
    shown.push(coupons && coupons.length > 0);
    void sheet.pay();
  };
  for (let tap = 0; tap < 3; tap++) await handle({ sheet, dialog: () => true }, buy(item));
  expect([shown, orders().map(({ gold }) => gold)]).toEqual([hasCoupons, paid]);
});

test('who has no coupon buys without one, also if the server writes null for that', async () => {
  const { backend, item, orders } = openShop();
  backend.trouble.next(paths.coupons, { edit: () => null });
  expect(await handle({ sheet: pay, dialog: () => true }, buy(item))).toBe(true);
  expect(orders()[0]!.gold).toBe(38);
});

test('whoever goes back before the order is out hears that nothing was bought', async () => {
  const { backend, item, orders } = openShop();
  const { told } = listen();
  const { topPage } = pages;
  const sheet = (sheet: PaySheetController) => {
    backend.trouble.next(paths.offer, { delay: 3000 });
    setTimeout(() => topPage!.close(), 1000);
    void sheet.pay();
  };
  expect(await handle({ sheet, dialog: () => true }, buy(item))).toBe(false);
  expect([orders(), told]).toEqual([[], ['支付已取消，未购买']]);
});

test('what is free uses up no coupon', async () => {
  const { item, goods, me, orders } = openShop();
  couponsOf(me).splice(0, 9, { id: 9, name: '', gold: 5, from: 0, start: 0, end: 2e12, remark: '', useUrl: null });
  goods.price = 0;
  expect(await handle({ sheet: pay, dialog: () => true }, buy(item))).toBe(true);
  expect([orders().length, couponsOf(me)[0]!.orderId]).toEqual([1, undefined]);
});

test('what has become free below an open sheet costs nothing, and nobody is told that they have bought it', async () => {
  const { item, orders } = openShop();
  const { told } = listen();
  const offers = [{ price: 38 }];
  const getOffer = async () => offers.shift() ?? { price: null, owned: true };
  expect(await handle({ sheet: pay, dialog: () => true }, buy({ ...item, getOffer }))).toBe(true);
  expect([orders(), told]).toEqual([[], ['现已可查看，无需支付']]);
});

test('coins that have come are not paid again because the profile got lost', async () => {
  const { backend, item, hold } = openShop();
  const { told } = listen();
  hold(0);
  await User.fetchUserInfo();
  hold(100);
  const asked: number[] = [];
  const sheet = ({ needPay }: PaySheetController) => {
    asked.push(needPay);
    pages.pop();
  };
  backend.trouble.next(paths.profile, { status: 502 });
  await handle({ sheet, dialog: () => false }, buy(item));
  await handle({ sheet, dialog: () => false }, buy(item));
  expect([asked, told]).toEqual([[0], ['加载失败，请检查网络']]);
});
