/*
 * Shows Alipay as a payment row that is permanently marked as pressed, and a sheet around that
 * row. A tap in the sheet closes it without a value, so nothing flows back to PaySheet.
 * RechargeSheet uses the row alone, where the default onTap does nothing.
 */
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { TitledBottomSheet } from '../../kit/sheet/TitledBottomSheet';

/** The way to pay, which is the only one. */
export const AlipayRow = ({ onTap = () => {} }: { onTap?: () => void }) => (
  <button
    type="button"
    aria-pressed
    className="flex h-52 w-full items-center gap-8 text-14 text-[#292d32]"
    onClick={onTap}
  >
    <AssetImage name="alipay.png" width={22} />
    <span className="flex-1 text-left">支付宝</span>
    <AssetImage name="check.png" width={24} />
  </button>
);

export const PayTypeSheet = {
  /** Lets the user choose how to pay. */
  show: (signal: AbortSignal) =>
    pages.popup(
      'sheet',
      popup => (
        <TitledBottomSheet title="选择支付方式" closeIcon="arrow_back.png">
          <div className="h-370">
            <div className="rounded-8 bg-ground px-12">
              <AlipayRow onTap={() => popup.close()} />
            </div>
          </div>
        </TitledBottomSheet>
      ),
      { barrier: false, signal },
    ),
};
