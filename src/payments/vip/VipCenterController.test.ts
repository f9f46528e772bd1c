import { expect, test } from 'vitest';
import { User } from '../../account/User';
import { overlay } from '../../core/ToastUtils';
import { handle, listen, openApp, paths } from '../shop.fixture';
import { VipCenterController } from './VipCenterController';

test.each([
  ['that a user has chosen', 1, [402, 403], 402],
  ['that is marked at first', undefined, [400, 401], 401],
])('the package %s is the one that they buy, and never another in its place', async (_, index, later, chosen) => {
  const { backend } = openApp();
  let ids = [401, 402, 403];
  backend.answers[paths.offer] = () => ({ open: false, prices: ids.map(id => ({ id, price: `${id}球币` })) });
  const center = new VipCenterController();
  await center.vip.reload();
  if (index !== undefined) center.index = index;
  expect(center.chosen?.id).toBe(chosen);

  ids = later;
  await center.vip.reload();
  expect(center.chosen?.id).toBe(chosen);

  ids = later.filter(id => id !== chosen);
  await center.vip.reload();
  await center.toPay();
  expect([center.index, center.chosen, overlay.item?.text]).toEqual([-1, undefined, '请选择套餐']);
});

test('a first membership is told as such, also when the profile has heard of it before', async () => {
  const { backend, logIn, stranger } = openApp();
  logIn(stranger.auth);
  const { told } = listen();
  backend.trouble.next(paths.order, { delay: 4000 });
  setTimeout(() => void User.fetchUserInfo(), 3000);
  await handle({ sheet: sheet => sheet.pay(), dialog: () => true }, new VipCenterController().toPay());
  expect([told, User.userInfo?.isVip]).toEqual([['开通成功'], 1]);
});
