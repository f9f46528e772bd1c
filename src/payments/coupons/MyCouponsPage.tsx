/*
 * Shows the coupons of status 1 inside LoginFirst, above a footer that explains the rules in a
 * dialog and opens the page of used and expired ones. The footer stands outside LoginFirst, so it
 * is there whatever LoginFirst renders.
 */
import { LoginFirst } from '../../account/LoginFirst';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { breakable } from '../../kit/breakable';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { PageFrame } from '../../kit/PageFrame';
import { CouponList } from './CouponList';

/**
 * The texts also serve as React keys, so no two of them may be equal.
 */
const rules = [
  '1) 每个订单只能使用一张优惠券，不能累计重复使用。',
  '2) 优惠券请在有效期内使用，不支持兑现、找零。',
  '3) 优惠券仅支持允许使用“优惠券”的商品。',
  '4) 使用优惠券下单后如取消订单，系统恢复该优惠券，并可以再次使用。',
];

const Rules = () => (
  <div className="flex flex-col gap-5 text-justify tracking-[-0.3px]">
    {rules.map(rule => (
      <p key={rule}>{breakable(rule)}</p>
    ))}
  </div>
);

/** The coupons that the user can use, now or soon. */
export default function MyCouponsPage() {
  // UsedCouponsPage is imported on the tap and not at the top, so that its code need not load
  // along with this page.
  return (
    <PageFrame title="优惠券">
      <LoginFirst>
        <CouponList status={1} empty="暂无可用优惠券" />
      </LoginFirst>
      <footer className="flex h-44 shrink-0 items-center justify-center text-12 text-sub [box-sizing:content-box] pb-[env(safe-area-inset-bottom)]">
        <button
          type="button"
          className="h-full px-12"
          onClick={() => void ConfirmDialog.singleBUTTON('优惠券使用说明', <Rules />)}
        >
          优惠券使用说明
        </button>
        <span className="h-10 w-1 bg-hollow" />
        <button
          type="button"
          className="flex h-full items-center gap-5 px-12"
          onClick={() => void pages.show('', { load: () => import('./UsedCouponsPage') })}
        >
          已过期/已使用券
          <AssetImage name="arrow_right.png" width={4} />
        </button>
      </footer>
    </PageFrame>
  );
}
