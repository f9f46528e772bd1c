import { expect, test, vi } from 'vitest';
import { User } from '../../account/User';
import { Failure } from '../../core/Failure';
import { CouponApi } from '../../payments/CouponApi';
import { UsableCouponEntity } from '../../payments/UsableCouponEntity';
import { IntelligenceApi } from '../IntelligenceApi';
import { SecretPriceEntity } from '../SecretPriceEntity';
import { loadSecretAccess } from './loadSecretAccess';

const prices = (...prices: (number | null)[]) =>
  new SecretPriceEntity({ open: true, endTime: '2026-06-30T12:00:00', priceList: prices.map(price => ({ price })) });

test('the price is that of the first package less the proposed coupon, and stays when the server tells none', async () => {
  const answer = vi.spyOn(IntelligenceApi, 'getSecretPay');
  const coupons = vi.spyOn(CouponApi, 'use1Coupons');
  const access = loadSecretAccess();
  const shown = async (reply: SecretPriceEntity | Failure) => {
    answer.mockResolvedValueOnce(reply);
    await access.reload();
    return access.value && [access.value.price, access.value.couponPrice, access.value.open];
  };
  expect(await shown(new Failure())).toBeNull();
  expect(await shown(prices())).toEqual([null, null, true]);
  expect(await shown(prices(18, 68))).toEqual([18, 18, true]);
  expect(coupons).not.toHaveBeenCalled();

  vi.spyOn(User, 'isLogin', 'get').mockReturnValue(true);
  coupons.mockResolvedValue([
    new UsableCouponEntity({ gold: 3, autoSelect: 0 }),
    new UsableCouponEntity({ gold: 5, autoSelect: 1 }),
  ]);
  expect(await shown(prices(18, 68))).toEqual([18, 13, true]);
  expect(await shown(prices(3))).toEqual([3, 0, true]);
  expect(await shown(new SecretPriceEntity({ priceList: [] }))).toEqual([3, 0, false]);
  expect(await shown(new Failure())).toEqual([3, 0, false]);
  coupons.mockResolvedValue(new Failure());
  expect(await shown(prices(18))).toEqual([18, 18, true]);
});
