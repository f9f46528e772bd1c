import { expect, test } from 'vitest';
import { Backend } from '../Backend.ts';
import { call } from '../call.fixture.ts';
import { refuse } from '../world/Call.ts';
import { Random } from '../world/Random.ts';
import { cashierOf } from './Cashier.ts';
import { couponsOf } from './Coupon.ts';
import { coinsOf } from './Ledger.ts';
import { ordersOf } from './Orders.ts';
import { type Item, shopOf } from './Shop.ts';

const evening = new Date(2026, 2, 5, 20).getTime();
const day = 24 * 3_600_000;

function start(phone = '13800000001', time = evening) {
  let now = time;
  const backend = new Backend({ now: () => now });
  const { token } = backend.world.accounts.logIn(phone);
  const me = backend.world.accounts.find(token)!;
  const send = (path: string, params?: unknown) => call(backend, path, params, token);
  return {
    backend,
    me,
    send,
    pass: (span: number) => (now += span),
    balance: async () => (await send('/user/usr-do/userInfo', { id: '' })).d.qiuGold as number,
    orderVip: (priceId: number, couponId: number | null = null) =>
      send('/user/app-user-vip/pay', { priceId, couponId, couponGold: null }),
    /** Asks for an order in money, as the pay sheet does. */
    bill: (buyId: string, buyGold: number, payAmt: number, buyCouponId: string | null = null) =>
      send('/user/app-pay/payBuy', {
        buyCouponGold: null,
        buyCouponId,
        buyGold,
        buyId,
        buyType: 4,
        payAmt,
        payType: 1,
      }),
    pay: ({ d }: { d: { payCertificate: string } }) => cashierOf(backend.world).pay(d.payCertificate),
  };
}

/** Sells one thing whose price can change. */
function sellOne({ backend }: { backend: Backend }, item: Partial<Item> = {}) {
  const goods: Item = { name: 'thing', price: 30, memo: '购买商品', ...item };
  shopOf(backend.world).sellers[4] = id => (id === '9' ? goods : refuse('商品已下架'));
  return goods;
}

test('sells with coins: once, at the price and with the coupon of the server', async () => {
  const user = start('13800000088');
  const before = await user.balance();
  const [proposed, ...others] = (
    await user.send('/user/usr-coupon-do/canUseCouponList', { gold: 38, otherId: '', scene: 4, userId: user.me.id })
  ).d;
  expect(proposed).toMatchObject({ id: 7001, gold: 5, canUse: 1, autoSelect: 1 });
  expect(others.map((coupon: { canUse: number }) => coupon.canUse)).toEqual([0, 0, 0]);

  expect(await user.orderVip(401, 7003)).toMatchObject({ c: 500, m: expect.stringContaining('优惠券') });
  expect(await user.orderVip(401, 7001)).toMatchObject({ c: 200, d: true });
  expect(await user.balance()).toBe(before - 33);
  expect(await user.orderVip(401, 7001)).toMatchObject({ c: 500 });
  expect(await user.balance()).toBe(before - 33);
  const [order] = (await user.send('/user/app-user-vip/orderList', { data: {}, page: 1, pageSize: 15 })).d;
  expect(order).toMatchObject({ gold: 33, price: 38, couponInfo2: '-5球币', days: '30天', status: 1 });
  const [coins] = (await user.send('/user/usr-do/gold/list', { data: {}, page: 1, pageSize: 10 })).d.rows;
  expect(coins).toMatchObject({ id: order.id, goldSign: 2, goldChange: 33, goldAfter: before - 33 });
});

test.each([
  [1, 2],
  [2, 2],
  [4, 5],
  [38, 30],
])('for %i coins the smallest of the coupons that save most is proposed', async (gold, proposed) => {
  const { me, send } = start();
  const coupon = { name: '', from: 0, start: 0, end: evening + day, remark: '', useUrl: null };
  couponsOf(me).push(...[5, 30, 2].map((gold, id) => ({ ...coupon, id, gold })));
  const { d } = await send('/user/usr-coupon-do/canUseCouponList', { gold, otherId: '', scene: 4, userId: me.id });
  expect(d[0]).toMatchObject({ gold: proposed, autoSelect: 1 });
});

test('refuses what the coins do not suffice for, a price that has changed and what is open already', async () => {
  const user = start();
  expect(await user.orderVip(403)).toMatchObject({ c: 1002 });
  expect(await user.balance()).toBe(100);

  const goods = sellOne(user, { price: 130 });
  expect(await user.bill('9', 110, 10)).toMatchObject({ c: 500, t: expect.stringContaining('价格') });
  expect(await user.bill('9', 130, 10)).toMatchObject({ c: 500, t: expect.stringContaining('金额') });
  goods.price = 60;
  expect(await user.orderVip(9)).toMatchObject({ c: 200 });
  expect(await user.orderVip(9)).toMatchObject({ c: 500, m: expect.stringContaining('已购买') });
  expect(await user.balance()).toBe(40);
});

test('membership begins with its package, and each further one prolongs it', async () => {
  const user = start();
  const profile = async () => (await user.send('/user/usr-do/userInfo', { id: '' })).d;
  expect(await profile()).toMatchObject({ isVip: 0, vipEndTime: null });
  await user.orderVip(404);
  expect(await user.orderVip(404)).toMatchObject({ c: 500 });
  await user.orderVip(401);
  expect(await profile()).toMatchObject({ isVip: 1, vipEndTime: '2026-04-07T20:00:00' });
  user.pass(33 * day);
  expect(await profile()).toMatchObject({ isVip: 0 });
  expect((await user.send('/user/app-user-vip/vip')).d).toMatchObject({ open: false, prices: { length: 3 } });
});

test.each([
  ['paid', { status: '9000', isPaid: true }, 0, true],
  ['open, but paid', { status: '8000', isPaid: true }, 0, true],
  ['open, and not paid', { status: '6004', isPaid: false }, 100, false],
  ['failed', { status: '4000', isPaid: false }, 100, false],
])('an order in money that ends %s', async (_, outcome, balance, isBought) => {
  const user = start();
  sellOne(user, { price: 130 });
  const bill = await user.bill('9', 130, 30);
  cashierOf(user.backend.world).next = outcome;
  expect(user.pay(bill)).toBe(outcome.status);
  expect(await user.balance()).toBe(balance);
  expect(ordersOf(user.me).has('thing', evening)).toBe(isBought);
});

test('money that has moved is never lost, and counts once', async () => {
  const user = start();
  sellOne(user, { price: 130 });
  const bills = [await user.bill('9', 130, 30), await user.bill('9', 130, 30)];
  // Meanwhile the coins go elsewhere.
  await user.send('/user/app-user-vip/vip');
  coinsOf(user.me).book({ id: 'elsewhere', time: evening, coins: -50, memo: '', way: '' });
  user.pay(bills[0]!);
  user.pay(bills[0]!);
  expect([await user.balance(), ordersOf(user.me).has('thing', evening)]).toEqual([80, false]);
  coinsOf(user.me).book({ id: 'back', time: evening, coins: 50, memo: '', way: '' });
  user.pay(bills[1]!);
  expect([await user.balance(), ordersOf(user.me).has('thing', evening)]).toEqual([30, true]);
  expect(cashierOf(user.backend.world).pay('order=1')).toBe('4000');
});

test('recharges with packages and with any amount', async () => {
  const user = start();
  const create = (itemId: string | number, payAmt: number) =>
    user.send('/user/app-pay/create', { itemId, payAmt, payType: 1, userId: user.me.id });
  for (const [itemId, payAmt] of [
    ['3', 1],
    [0, 0],
    [0, 10_000],
    [0, 1.5],
    ['77', 6],
  ] as const) {
    expect(await create(itemId, payAmt)).toMatchObject({ c: 500 });
  }
  user.pay(await create('3', 68));
  user.pay(await create(0, 12));
  expect(await user.balance()).toBe(182);
});

test('the coins of what fails come back once', async () => {
  const user = start();
  let failedAt: number | undefined;
  sellOne(user, { failedAt: () => failedAt });
  await user.orderVip(9);
  expect(await user.balance()).toBe(70);
  failedAt = evening + day;
  expect(await user.balance()).toBe(70);
  user.pass(day);
  expect([await user.balance(), await user.balance()]).toEqual([100, 100]);
});

test.each([1, 2, 3])('the balance is the sum of the records, whatever is bought (%i)', async seed => {
  const user = start('13800000088');
  const random = new Random(seed);
  const goods = sellOne(user, { days: 1 });
  const openBills: { d: { payCertificate: string } }[] = [];
  let expected = await user.balance();

  for (let i = 0; i < 60; i++) {
    if (random.chance(0.3)) goods.price = random.between(0, 9000) / 100;
    const coupon = random.chance(0.3) ? random.pick(couponsOf(user.me)) : undefined;
    const isFree = coupon && !coupon.orderId;
    const due = Math.max(0, goods.price - (coupon?.gold ?? 0));
    if (random.chance(0.6)) {
      const reply = await user.orderVip(9, coupon?.id);
      if (reply.c === 200) {
        expect(coupon === undefined || isFree).toBe(true);
        expected -= due;
      } else if (!coupon) expect([reply.c, expected < due]).toEqual([1002, true]);
    } else {
      const reply = await user.bill('9', goods.price, due - expected, coupon && String(coupon.id));
      if (reply.c === 200) openBills.push(reply);
    }
    if (openBills.length && random.chance(0.4)) {
      user.pay(random.pick(openBills));
      expected = await user.balance();
    }
    expect(await user.balance()).toBeCloseTo(expected, 5);
  }

  const records = coinsOf(user.me).records;
  const sum = records.reduce((total, { coins }) => total + coins, 0);
  expect(sum).toBeCloseTo(await user.balance(), 5);
  expect(records.every(({ after }) => after >= 0)).toBe(true);
  const couponIds = ordersOf(user.me)
    .of(4)
    .flatMap(({ couponId }) => couponId ?? []);
  expect(new Set(couponIds).size).toBe(couponIds.length);
});

test.each([0, 3, 17])('somebody with a past has bought of everything (%i days later)', async days => {
  const user = start('13800000088', evening + days * day);
  const paths = [
    '/plan/app-plan-do',
    '/plan/app-plan-list',
    '/ai/app-ai-order',
    '/user/app-user-vip',
    '/info/app-reveal',
    '/plan/app-idea',
  ];
  const orders = await Promise.all(
    paths.map(async path => (await user.send(`${path}/orderList`, { data: {}, page: 1, pageSize: 15 })).d),
  );
  expect(orders.map(list => list.length)).toEqual([3, 1, 2, 2, 1, 2]);
  const [plans, [form], ai] = orders;
  expect(plans).toMatchObject([
    { activityId: 3, gold: 0, status: 1 },
    { activityId: 2, status: 1, planStatus: '1' },
    { activityId: 1, status: 2, planStatus: '2' },
  ]);
  expect(form.stageList).toHaveLength(3);
  expect(ai).toMatchObject([
    { days: '0天', content: { aiType: 1, rltDot: { aiOption: expect.any(Array) } } },
    { days: '7天', content: null },
  ]);

  const { rows } = (await user.send('/user/usr-do/gold/list', { data: {}, page: 1, pageSize: 100 })).d;
  expect(rows.length).toBeGreaterThan(10);
  const times = rows.map(({ createTime }: { createTime: string }) => createTime);
  expect(times).toEqual([...times].sort().reverse());
  const states = async (status: number) =>
    (await user.send('/user/usr-coupon-do/myCouponList', { status, userId: '' })).d.map(
      (coupon: { status: number }) => coupon.status,
    );
  expect([await states(1), await states(0)]).toEqual([
    [0, 0, 0, 0, -1],
    [2, 1, 2],
  ]);
});
