/*
 * Offers a list of coupons in a popup and resolves to the user's answer. Each way out of View
 * calls onAnswer, which closes the popup with that value: the back arrow with undefined, a usable
 * coupon with itself, the lower button with false. PaySheetController.chooseCoupon awaits the
 * answer, turns false into null and leaves its choice alone on undefined, so these two must stay
 * distinct. The sheet holds no selection of its own: the tick comes from the coupon passed in, and
 * a tap on another closes the sheet at once.
 */
import { observer } from 'mobx-react-lite';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { RoundedButton } from '../../kit/RoundedButton';
import { DraggableSheet } from '../../kit/sheet/DraggableSheet';
import { EmptyView } from '../../kit/state/EmptyView';
import { useResources } from '../../resources/useResources';
import { CouponCheckCard } from '../coupons/CouponCheckCard';
import type { UsableCouponEntity } from '../UsableCouponEntity';

type Coupons = readonly UsableCouponEntity[];

interface Props {
  coupons: Coupons;
  selected: UsableCouponEntity | null;
  /** Without an answer the choice stays; false is for no coupon. */
  onAnswer: (answer?: UsableCouponEntity | false) => void;
}

/**
 * Coupons are matched by id, so the chosen one is marked even if the list holds a different object
 * for it. Only a canUse of exactly 1 enables a row; the others stay listed but can't be tapped.
 */
const View = ({ coupons, selected, onAnswer }: Props) => (
  <DraggableSheet title="选择优惠券" className="h-461 bg-[#f7f7f7]!" enableDrag>
    <header className="grid h-56 shrink-0 grid-cols-[1fr_auto_1fr] items-center bg-white px-16">
      <button type="button" aria-label="返回" className="touch-40 justify-self-start" onClick={() => onAnswer()}>
        <AssetImage name="arrow_back.png" width={24} />
      </button>
      <h2 className="font-medium text-16">选择优惠券</h2>
      <TipButton />
    </header>
    <ul className="flex min-h-0 flex-1 flex-col gap-10 overflow-y-auto px-16 pt-20 pb-12">
      {coupons.length === 0 && <EmptyView text="无可用优惠券" fill />}
      {coupons.map(coupon => (
        <li key={coupon.id}>
          <button
            type="button"
            aria-pressed={coupon.id === selected?.id}
            className="block w-full text-left"
            disabled={coupon.canUse !== 1}
            onClick={() => onAnswer(coupon)}
          >
            <CouponCheckCard coupon={coupon} checked={coupon.id === selected?.id} />
          </button>
        </li>
      ))}
    </ul>
    <RoundedButton
      className="mx-16 mt-10 mb-20 h-44 shrink-0 rounded-4 bg-white text-14 text-ink"
      onTap={() => onAnswer(false)}
    >
      不使用优惠券
    </RoundedButton>
  </DraggableSheet>
);

const TipButton = observer(() => {
  // Only the first entry counts. Without one, or with empty content, the button still shows but a
  // tap does nothing.
  const tip = useResources('app_res_tips', 'use_coupon_tip')[0]?.content;
  return (
    <button
      type="button"
      className="touch-40 justify-self-end text-14 text-sub"
      onClick={() => tip && void ConfirmDialog.single('优惠券使用说明', { content: tip, confirmText: '我知道了' })}
    >
      使用说明
    </button>
  );
});

export const CouponPickerSheet = {
  /** Lets the user choose another coupon, or none: that is false. Gives nothing when the choice stays. */
  show: (coupons: Coupons, selected: UsableCouponEntity | null, signal: AbortSignal) =>
    pages.popup<UsableCouponEntity | false>(
      'sheet',
      popup => <View coupons={coupons} selected={selected} onAnswer={answer => popup.close(answer)} />,
      { barrier: false, signal },
    ),
};
