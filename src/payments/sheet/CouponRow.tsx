/*
 * Shows the coupon line of the pay sheet, read live from the controller. Null coupons give a row
 * that can't be tapped, while a list without usable ones still opens the picker: usable is then 0,
 * which changes only the text.
 */
import { observer } from 'mobx-react-lite';
import { writeCoins } from '../coins';
import type { PaySheetController } from './PaySheetController';
import { SheetRow } from './SheetRow';

/** The coupon that lowers the price. A tap leads to the others. */
export const CouponRow = observer(({ sheet }: { sheet: PaySheetController }) =>
  sheet.request.coupons ? (
    <SheetRow label="优惠券" onTap={() => void sheet.chooseCoupon()}>
      {sheet.usable ? <Chosen sheet={sheet} /> : '暂无可用'}
    </SheetRow>
  ) : (
    <SheetRow label="优惠券">加载失败，本次不使用</SheetRow>
  ),
);

/**
 * A null gold counts as 0, as in priceReal. The coupon's whole amount is shown: 5 off a price of 3
 * still reads as 5, though priceReal stops at 0.
 */
const Chosen = observer(({ sheet: { select } }: { sheet: PaySheetController }) =>
  select ? (
    <>
      <span className="truncate rounded-[3px] bg-brand px-4 text-10 text-white leading-14">
        {select.typeUpper}
        {select.typeLower}
      </span>
      <span className="text-brand">-{writeCoins(select.gold ?? 0)}</span>
    </>
  ) : (
    '不使用优惠券'
  ),
);
