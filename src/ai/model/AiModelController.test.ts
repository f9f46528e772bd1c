import { expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { resourceList } from '../../resources/resourceList';
import { LocalStore } from '../../server/LocalStore';
import { LoginAuth } from '../../server/LoginAuth';
import { AiModelController } from './AiModelController';

const evening = new Date(2026, 2, 5, 20, 30).getTime();

function start() {
  vi.useFakeTimers({ now: evening, toFake: ['Date'] });
  const backend = answerInProcess();
  LocalStore.loginAuth = new LoginAuth(backend.world.accounts.logIn('13800000001'));
  return { backend, model: new AiModelController('ld') };
}

test.each([
  { price: '38球币', coupon: 5, expected: [38, 33, '立即开通'] },
  { price: '3球币', coupon: 5, expected: [3, 0, '立即开通'] },
  { price: '0球币', coupon: 0, expected: [0, 0, '限时免费体验'] },
  { price: '', coupon: 5, expected: [null, null, '立即开通'] },
  { price: null, coupon: 5, expected: [null, null, '立即开通'] },
])('a price of $price with a coupon of $coupon is $expected', async ({ price, coupon, expected }) => {
  const { backend, model } = start();
  backend.answers['/ai/app-ai-order/price'] = () => ({ priceArray: [{ id: 201, price }] });
  backend.answers['/user/usr-coupon-do/canUseCouponList'] = () => [{ autoSelect: 1, gold: coupon }];
  await model.price.look();
  const { value } = model.price;
  expect([value!.price, value!.couponPrice, model.payText]).toEqual(expected);
});

test('notices that come late stay away instead of pushing the matches down', async () => {
  const { backend, model } = start();
  backend.trouble.next('/resource/app-do/list', { delay: 1500 });
  void resourceList('app_announce').restart();
  await model.strip.opening.look();
  expect([model.strip.days.length, model.notices.isShown]).toEqual([7, false]);
});
