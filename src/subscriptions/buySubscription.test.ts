import { expect, test } from 'vitest';
import { expertsOf } from '../../backend/experts/Experts';
import { coinsOf } from '../../backend/payments/Ledger';
import { Loaded } from '../core/Loaded';
import { wait } from '../core/wait';
import { PayScene } from '../payments/PayScene';
import { handle, listen, openShop } from '../payments/shop.fixture';
import { buySubscription } from './buySubscription';
import { SubsApi } from './SubsApi';

const path = '/plan/app-idea/ideaInfo';

/** Shows an offer whose second period cost less when the page opened. */
async function openOffer() {
  const shop = openShop();
  const { told } = listen();
  shop.hold(1000);
  const [expert] = expertsOf(shop.world).all.filter(({ number, price }) => number % 4 === 1 && price === 18);
  const offer = new Loaded(how => SubsApi.getSubsDetail(expert!.expertId, how));
  const buy = (insists = false) =>
    handle({ sheet: sheet => sheet.pay(), dialog: () => insists }, buySubscription(expert!.expertId, 2, offer));
  return { ...shop, told, offer, buy };
}

test('a subscription costs what the server asks now, and is found when its order gets no reply', async () => {
  const { backend, me, told, offer, buy } = await openOffer();
  backend.trouble.next(path, { edit: data => ({ ...data, ideaExpertSubs: [{ type: 2, needPrices: '1球币' }] }) });
  await offer.reload();
  backend.trouble.next('/plan/app-idea/expertSubs', { silent: true });
  expect(await buy()).toBe(true);
  // 15 days for the price of four plans, less a tenth and a coupon.
  expect([told, coinsOf(me).balance]).toEqual([['订阅成功'], 1000 - (65 - 5)]);
});

test('an order that is sent again, because nobody knows how the first has ended, is still the same', async () => {
  const { backend, orders, buy } = await openOffer();
  backend.trouble.next('/plan/app-idea/expertSubs', { late: 60_000, status: 504 });
  expect(await buy()).toBeNull();
  expect(await buy(true)).toBe(true);
  await wait(60_000);
  expect(orders(PayScene.subs)).toHaveLength(1);
  expect(await buy()).toBe(true);
  expect(orders(PayScene.subs)).toHaveLength(2);
});

test.each([
  ['without a price', { ideaExpertSubs: [{ type: 2, needPrices: '球币' }] }],
  ['that is offered no more', { ideaExpertSubs: [] }],
])('a period %s is not sold', async (_, change) => {
  const { backend, me, told, buy } = await openOffer();
  backend.trouble.next(path, { edit: data => ({ ...data, ...change }) });
  expect(await buy()).toBe(false);
  expect([told, coinsOf(me).balance]).toEqual([['该商品已下架'], 1000]);
});
