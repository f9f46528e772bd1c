/*
 * Draws a coupon of the wallet as a CouponFace and adds what its uselessType calls for: a button
 * that jumps to useUrl, or a stamp in the corner once it is used or expired.
 */
import { AssetImage } from '../../kit/AssetImage';
import { doJump } from '../../kit/jump';
import type { CellProps } from '../../kit/list/GroupedList';
import { RoundedButton } from '../../kit/RoundedButton';
import { CouponFace } from './CouponFace';
import type { MyCouponEntity } from './MyCouponEntity';

/** A coupon in the wallet. One that serves leads to where it does. */
export const CouponCard = ({ row: coupon }: CellProps<MyCouponEntity>) => {
  const { uselessType, useUrl } = coupon;
  // A state that MyCouponEntity doesn't know comes as undefined. It is neither over nor enabled,
  // so the card is grey but has no stamp.
  const isOver = uselessType === 'used' || uselessType === 'expired';
  return (
    <div className="relative mt-12">
      <CouponFace coupon={coupon} enabled={uselessType === 'none' || uselessType === 'notStart'} isOver={isOver}>
        {useUrl !== null && !isOver && (
          <RoundedButton
            className={`h-24 w-56 rounded-4 text-12 text-white ${uselessType === 'notStart' ? 'bg-brand/50' : 'bg-brand'}`}
            onTap={() => uselessType === 'none' && doJump(useUrl)}
          >
            去使用
          </RoundedButton>
        )}
      </CouponFace>
      {isOver && (
        <AssetImage name={`my_discount_${uselessType}.png`} width={60} className="absolute right-0 bottom-0" />
      )}
    </div>
  );
};
