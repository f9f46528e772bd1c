import { expect, test } from 'vitest';
import { coinsOf } from '../../../backend/payments/Ledger';
import { Loaded } from '../../core/Loaded';
import { handle, listen, openShop } from '../../payments/shop.fixture';
import { IntelligenceApi } from '../IntelligenceApi';
import { buySecret } from './buySecret';

test('access whose order gets no reply is found by its end, and paid once', async () => {
  const { backend, me, hold } = openShop();
  const { told } = listen();
  hold(100);
  backend.trouble.next('/info/app-reveal/order', { silent: true });
  const bought = buySecret(502, new Loaded(IntelligenceApi.getSecretPay));
  expect(await handle({ sheet: sheet => sheet.pay(), dialog: () => false }, bought)).toBe(true);
  expect([told, coinsOf(me).balance]).toEqual([['购买成功'], 37]);
});
