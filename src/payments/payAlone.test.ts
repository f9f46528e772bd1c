import { expect, test, vi } from 'vitest';
import { pages } from '../core/pages';
import { overlay } from '../core/ToastUtils';
import { wait } from '../core/wait';
import { alipay } from '../platform/alipay';
import { buy } from './buy';
import { RechargeController } from './recharge/RechargeController';
import { RechargeItemEntity } from './recharge/RechargeItemEntity';
import { PaySheetController } from './sheet/PaySheetController';
import { handle, openShop, paths } from './shop.fixture';

type Shop = ReturnType<typeof openShop>;

const sheetOpens = async () => {
  await vi.waitUntil(() => pages.top?.kind === 'sheet' && !overlay.item);
  return pages.top!;
};

const recharge = () => {
  const controller = pages.top!.own(new RechargeController());
  controller.onAgree();
  return controller.buyItem(new RechargeItemEntity({ id: '1', gold: 6, payAmt: 6 }), 0);
};

/** What users may have left open when a notification leads them to something that they want to buy. */
const left: Readonly<Record<string, (shop: Shop) => Promise<unknown>>> = {
  async 'a pay sheet'({ item }) {
    const over = buy(item);
    await sheetOpens();
    return [over];
  },
  async 'the choice of a coupon'({ item }) {
    const over = buy(item);
    void (await sheetOpens()).find(PaySheetController).chooseCoupon();
    return [over];
  },
  async 'a sheet whose order is being made'({ backend, item, hold }) {
    hold(0);
    backend.trouble.next(paths.bill, { delay: 3000 });
    const over = buy(item);
    void (await sheetOpens()).find(PaySheetController).pay();
    hold(100);
    return [over];
  },
  async 'a question'({ item, hold }) {
    const over = buy(item);
    const sheet = await sheetOpens();
    hold(0);
    void sheet.find(PaySheetController).pay();
    await vi.waitUntil(() => pages.top?.kind === 'dialog');
    hold(100);
    return [over];
  },
  async 'the sheet of a recharge'() {
    const over = recharge();
    await sheetOpens();
    return [over];
  },
  async 'a recharge that the pay service does not end'() {
    vi.spyOn(alipay, 'pay').mockReturnValue(new Promise(() => {}));
    const over = recharge();
    (await sheetOpens()).close(true);
    await vi.waitUntil(() => vi.mocked(alipay.pay).mock.calls.length);
    return [over];
  },
};

test.each(Object.entries(left))('whoever has left %s for another page can buy there', async (_, leave) => {
  const shop = openShop();
  shop.hold(100);
  const [over] = (await leave(shop)) as [Promise<unknown>];
  void pages.open('/page', { again: true });
  const bought = handle({ sheet: sheet => sheet.pay(), dialog: () => true }, buy(shop.item));
  expect(await bought).toBe(true);
  expect(await over).toBeFalsy();
  expect([shop.orders().length, pages.openPages.map(({ kind }) => kind)]).toEqual([1, ['page', 'page']]);
});

test('a pay sheet that was left open does not keep anybody from a recharge', async () => {
  const { item } = openShop();
  void buy(item);
  await sheetOpens();
  void pages.push('/my/recharge');
  void recharge();
  expect((await sheetOpens()).tryFind(PaySheetController)).toBeUndefined();
});

test('the back key ends the waiting for a price, and the next button answers at once', async () => {
  const { backend, item } = openShop();
  void pages.open('/page', { again: true });
  backend.trouble.next(paths.offer, { silent: true });
  const first = buy(item);
  await wait(1000);
  const before = Date.now();
  pages.back();
  expect([await first, overlay.item, Date.now() - before]).toEqual([false, null, 0]);
  void buy(item);
  await sheetOpens();
});
