import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../backend/inProcess';
import type { Trouble } from '../../backend/Troubles';
import { writeTime } from '../../backend/world/calendar';
import { Random } from '../../backend/world/Random';
import { User } from '../account/User';
import { Failure } from '../core/Failure';
import { pages } from '../core/pages';
import { ToastUtils } from '../core/ToastUtils';
import { wait } from '../core/wait';
import { alipay, type PayOutcome } from '../platform/alipay';
import { preferences } from '../platform/preferences';
import { LocalStore } from '../server/LocalStore';
import { LoginAuth } from '../server/LoginAuth';
import { buy } from './buy';
import { readPrice } from './coins';
import type { Item } from './Item';
import { PayApi } from './PayApi';
import { PayScene } from './PayScene';
import { PaySheetController } from './sheet/PaySheetController';
import { VipApi } from './vip/VipApi';

const evening = new Date(2026, 2, 5, 20).getTime();

const paths = {
  offer: '/user/app-user-vip/vip',
  order: '/user/app-user-vip/pay',
  bill: '/user/app-pay/payBuy',
  coupons: '/user/usr-coupon-do/canUseCouponList',
  profile: '/user/usr-do/userInfo',
};

let toasts: string[] = [];
let worlds = 0;

/** A shop whose only article, 30 days of membership, can change its price, and a user with coupons. */
function start() {
  const backend = answerInProcess();
  const { world } = backend;
  const auth = new LoginAuth(world.accounts.logIn('13800000088'));
  const me = world.accounts.find(auth.token!)!;
  const goods = { name: 'vip', price: 38, days: 30, memo: '开通会员' };
  world.shop.sellers[PayScene.vip] = () => ({ ...goods });
  backend.answers[paths.offer] = (_, { user }) => {
    const end = user?.orders.endOf('vip');
    return { endTime: end ? writeTime(end) : null, prices: [{ id: 1, price: `${goods.price}球币` }] };
  };
  const item: Item = {
    scene: PayScene.vip,
    id: '1',
    opens: `vip of world ${++worlds}`,
    verb: '开通',
    eventId: 'vip_zfyd',
    async getOffer() {
      const vip = await VipApi.getVipPay();
      return vip instanceof Failure ? vip : { price: readPrice(vip.prices?.[0]?.price), endTime: vip.endTime };
    },
    order: coupon => PayApi.vipOrder(1, coupon),
  };
  return {
    backend,
    world,
    me,
    goods,
    item,
    logIn() {
      LocalStore.loginAuth = auth;
      User.userInfo = null;
    },
    /** Brings the balance to an amount. */
    hold(coins: number) {
      me.ledger.book({ id: world.shop.number(0), time: 0, coins: coins - me.ledger.balance, memo: '', way: '' });
    },
    orders: () => me.orders.of(PayScene.vip).filter(({ time }) => time >= evening),
  };
}

/** Uses whatever opens over the page until it is over. */
async function handle(
  popups: { sheet(sheet: PaySheetController): unknown; dialog(): boolean },
  over: Promise<unknown>,
) {
  let isOver = false;
  void over.finally(() => (isOver = true));
  while (!isOver) {
    const { top } = pages;
    if (top?.kind === 'dialog') top.close(popups.dialog());
    if (top?.kind === 'sheet') popups.sheet(top.find(PaySheetController));
    await wait(500);
  }
}

beforeEach(() => {
  vi.useFakeTimers({ now: evening });
  vi.setTimerTickMode('nextTimerAsync');
  vi.stubGlobal('WebSocket', EventTarget);
  preferences.open(null);
  toasts = [];
  vi.spyOn(ToastUtils, 'show').mockImplementation(text => void toasts.push(text));
  const page = { load: async () => ({ default: () => null }) };
  pages.routes = { '/page': page, '/my/recharge': page };
  while (pages.top) pages.pop();
  void pages.push('/page');
  return () => vi.useRealTimers();
});

test('an open payment that goes through later is not paid again', async () => {
  const shop = start();
  shop.logIn();
  shop.hold(0);
  const bills: string[] = [];
  vi.spyOn(alipay, 'pay').mockImplementation(async certificate => {
    bills.push(certificate);
    return 'open';
  });
  const questions = vi.fn(() => false);
  const tap = async () => {
    const bought = buy(shop.item);
    await handle({ sheet: sheet => sheet.pay(), dialog: questions }, bought);
    return bought;
  };
  expect(await tap()).toBeNull();
  // The user is asked, and prefers to wait.
  expect(await tap()).toBeNull();
  shop.world.cashier.pay(bills[0]!);
  expect(await tap()).toBe(true);
  expect([bills.length, questions.mock.calls.length, shop.orders().length]).toEqual([1, 2, 1]);
  expect(toasts).toEqual(['上次支付已确认，开通成功']);
});

test('coins that are gone meanwhile lead to the recharge page, and nothing looks bought', async () => {
  const shop = start();
  shop.logIn();
  const bought = buy(shop.item);
  const sheet = (sheet: PaySheetController) => {
    shop.hold(5);
    void sheet.pay();
  };
  await handle({ sheet, dialog: () => true }, bought);
  expect([await bought, pages.current, shop.orders(), toasts]).toEqual([false, '/my/recharge', [], []]);
});

/** The call is carried out, or not, and its reply comes late, refuses, can't be read or never arrives. */
const troubles: readonly Trouble[] = [
  { delay: 4000 },
  { silent: true },
  { status: 502 },
  { body: 'no JSON' },
  { code: 500, text: '系统繁忙' },
  { code: 500, silent: true },
];

const endings: readonly [PayOutcome, isPaid: boolean][] = [
  ['paid', true],
  ['paid', true],
  ['cancelled', false],
  ['failed', false],
  ['open', true],
  ['open', false],
];

test.each(Array.from({ length: 12 }, (_, seed) => seed))(
  'whatever happens, users know what they have bought, and have agreed to each price (%i)',
  async seed => {
    const random = new Random(seed, 'buy');
    const { backend, world, me, goods, item, logIn, hold, orders } = start();
    vi.spyOn(alipay, 'pay').mockImplementation(async certificate => {
      const [outcome, isPaid] = random.pick(endings);
      await wait(random.below(5000));
      world.cashier.next = { status: '', isPaid };
      world.cashier.pay(certificate);
      return outcome;
    });

    const agreed = new Set<number>();
    const confirm = (sheet: PaySheetController) => {
      if (sheet.phase === 'ready') agreed.add(sheet.priceReal);
      void sheet.pay();
    };
    const acts: ((sheet: PaySheetController) => unknown)[] = [
      ...Array(6).fill(confirm),
      sheet => [confirm(sheet), confirm(sheet)],
      sheet => sheet.choose(random.pick([null, ...sheet.request.coupons])),
      sheet => pages.top!.close(sheet.closeResult),
      () => pages.back(),
      () => (goods.price = random.between(0, 9000) / 100),
      () => (LocalStore.loginAuth = null),
      () => hold(me.ledger.balance / 2),
      () => (random.pick(me.coupons).orderId ??= 'elsewhere'),
    ];

    let told = 0;
    let open = 0;
    for (let tap = 0; tap < 15; tap++) {
      if (!User.isLogin) logIn();
      hold(random.between(0, 100));
      backend.trouble.clear();
      for (const path of Object.values(paths)) {
        if (random.chance(0.15)) backend.trouble.next(path, random.pick(troubles));
      }
      toasts = [];
      const bought = Promise.all(Array.from({ length: random.between(1, 2) }, () => buy(item)));
      await handle({ sheet: sheet => random.pick(acts)(sheet), dialog: () => random.chance(0.5) }, bought);

      const answers = await bought;
      if (answers.includes(true)) told++;
      if (answers.includes(null)) open++;
      const state = JSON.stringify({ tap, answers, toasts, told, open });
      expect(orders().length, state).toBeGreaterThanOrEqual(told);
      expect(orders().length, state).toBeLessThanOrEqual(told + open);
      expect(
        orders().filter(({ gold }) => !agreed.has(gold)),
        state,
      ).toEqual([]);
      expect(/成功/.test(toasts.join()), state).toBe(answers.includes(true));
      if (answers.includes(null)) expect(toasts.join(), state).not.toMatch(/失败/);
    }
  },
);
