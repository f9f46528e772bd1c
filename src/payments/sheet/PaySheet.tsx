/*
 * Shows a purchase for confirmation and resolves to how it ended. show hands the popup's page to a
 * new PaySheetController, which closes that page with the result, while View only renders the
 * controller's values and forwards taps to it.
 */
import { observer } from 'mobx-react-lite';
import { pages } from '../../core/pages';
import { writeCoins } from '../coins';
import { CouponRow } from './CouponRow';
import { PayFrame } from './PayFrame';
import { type PayRequest, type PayResult, PaySheetController } from './PaySheetController';
import { PayTypeSheet } from './PayTypeSheet';
import { SheetRow } from './SheetRow';

/**
 * The old price is struck through only when a coupon changes it. The two money rows appear only
 * when coins fall short: a price of 10 with a coupon of 3 and 5.5 coins leaves 1.50 to top up.
 */
const View = observer(({ sheet }: { sheet: PaySheetController }) => {
  const { request } = sheet;
  return (
    <PayFrame
      title="确认支付"
      amount={sheet.priceReal}
      busy={sheet.phase !== 'ready'}
      onConfirm={() => void sheet.pay()}
      note={sheet.priceReal !== request.price && <s className="text-faint">{writeCoins(request.price)}</s>}
    >
      <CouponRow sheet={sheet} />
      {sheet.cashNeeded && (
        <>
          <SheetRow label="球币余额">{`${writeCoins(request.gold)}(需充值${sheet.needPay.toFixed(2)})`}</SheetRow>
          <SheetRow label="支付方式" onTap={() => void PayTypeSheet.show(sheet.signal)}>
            支付宝支付
          </SheetRow>
        </>
      )}
    </PayFrame>
  );
});

export const PaySheet = {
  /** Asks the user to pay, and tells how that has ended. */
  show: (request: PayRequest, signal: AbortSignal) =>
    pages.popup<PayResult>('sheet', page => <View sheet={page.own(new PaySheetController(request, page))} />, {
      signal,
      alerts: false,
    }),
};
