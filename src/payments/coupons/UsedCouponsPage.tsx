/*
 * Shows the CouponList of status 0 in a frame of its own; MyCouponsPage loads it by its default
 * export.
 */
import { PageFrame } from '../../kit/PageFrame';
import { CouponList } from './CouponList';

/** The coupons that serve no more. */
export default function UsedCouponsPage() {
  return (
    <PageFrame title="已使用/已过期券" className="bg-ground pb-[env(safe-area-inset-bottom)]">
      <CouponList status={0} empty="暂无相关优惠券" />
    </PageFrame>
  );
}
