/*
 * Draws a coupon to choose from as a CouponFace with a check mark, grey for any canUse other than
 * exactly 1.
 */
import { CheckMark } from '../../kit/CheckMark';
import type { UsableCouponEntity } from '../UsableCouponEntity';
import { CouponFace } from './CouponFace';

interface Props {
  coupon: UsableCouponEntity;
  checked: boolean;
}

/** A coupon among those that may be chosen. */
export const CouponCheckCard = ({ coupon, checked }: Props) => (
  <CouponFace
    coupon={coupon}
    enabled={coupon.canUse === 1}
    titleClass="text-sub"
    mark={<CheckMark on={checked} size={20} />}
  />
);
