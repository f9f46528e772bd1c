import { AppBar } from '../../kit/AppBar';
import { CouponList } from './CouponList';

/** The coupons that serve no more. */
export default function UsedCouponsPage() {
  return (
    <div className="flex h-full flex-col bg-ground pb-[env(safe-area-inset-bottom)]">
      <AppBar title="已使用/已过期券" />
      <div className="min-h-0 flex-1">
        <CouponList status={0} empty="暂无相关优惠券" />
      </div>
    </div>
  );
}
