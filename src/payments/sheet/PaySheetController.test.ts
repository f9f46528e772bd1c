/*
 * Checks the price after the coupon and the money still needed, straight on the controller and
 * without rendering a sheet. Each row gives a name, price, balance, coupons and the expected pair
 * of priceReal and needPay.
 */
import { expect, test } from 'vitest';
import { Page } from '../../core/Page';
import { PayScene } from '../PayScene';
import { UsableCouponEntity } from '../UsableCouponEntity';
import { type PayResult, PaySheetController } from './PaySheetController';

const coupon = (gold: number | null, autoSelect: number, canUse = 1) =>
  new UsableCouponEntity({ gold, autoSelect, canUse });

// In the row with two proposals the second wins, so 10 - 2 = 8, although its canUse is 0. A
// shortfall of 0.000001 is rounded away to 0.
test.each([
  ['coins that suffice', 38, 100, [], [38, 0]],
  ['coins that suffice exactly, but for a fraction', 30, 29.999999, [], [30, 0]],
  ['too few coins', 10, 5.5, [coupon(3, 1)], [7, 1.5]],
  ['a coupon that makes them suffice', 10, 7, [coupon(3, 1)], [7, 0]],
  ['a coupon above the price', 3, 0, [coupon(5, 1)], [0, 0]],
  ['the last of the proposed coupons, though it does not serve', 10, 0, [coupon(1, 1), coupon(2, 1, 0)], [8, 8]],
  ['coupons without a proposal or an amount', 10, 10, [coupon(3, 0), coupon(null, 1)], [10, 0]],
])('%s', (_, price, gold, coupons, [priceReal, needPay]) => {
  const page = new Page<unknown, PayResult>('sheet', '');
  const sheet = new PaySheetController({ scene: PayScene.vip, id: '1', price, gold, coupons }, page);
  expect([sheet.priceReal, sheet.needPay]).toEqual([priceReal, needPay]);
});
