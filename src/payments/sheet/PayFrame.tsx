/*
 * Lays out a payment confirmation shared by PaySheet and RechargeSheet: title, amount, note, rows,
 * button and agreement. It holds no state and decides nothing, so the caller supplies the figures
 * and handles the confirmation.
 */
import type { ReactNode } from 'react';
import { AgreementLink } from '../../kit/AgreementLink';
import { LoadingBox } from '../../kit/LoadingBox';
import { RoundedButton } from '../../kit/RoundedButton';
import { TitledBottomSheet } from '../../kit/sheet/TitledBottomSheet';

interface Props {
  title: string;
  /**
   * Written with two decimals, so 7 reads 7.00, and always followed by the coin unit, also when
   * RechargeSheet passes what is to be paid.
   */
  amount: number;
  /** Stands below the amount. */
  note: ReactNode;
  /** The rows of the box. */
  children: ReactNode;
  /** Whether an order is being made. */
  busy?: boolean;
  /**
   * May be called again while busy: the spinner lets taps through and the button is not disabled
   * for it. PaySheetController.pay therefore returns early unless its phase is ready.
   */
  onConfirm: () => void;
}

/** The sheet in which users confirm what they pay. */
export const PayFrame = ({ title, amount, note, children, busy, onConfirm }: Props) => (
  <TitledBottomSheet name={title}>
    <div className="relative flex flex-col items-center overflow-y-auto pb-16">
      <h2 className="text-16">{title}</h2>
      <p className="mt-8 font-medium">
        <span className="font-din text-32">{amount.toFixed(2)}</span>
        <span className="text-14"> 球币</span>
      </p>
      <p className="mt-2 min-h-20 text-12">{note}</p>
      <div className="mt-12 w-full divide-y-[0.5px] divide-line rounded-8 bg-ground px-12">{children}</div>
      <RoundedButton className="mt-16 h-44 w-full shrink-0 rounded-4 bg-brand text-16 text-white" onTap={onConfirm}>
        确认支付
      </RoundedButton>
      <p className="mt-12 text-12 text-faint">
        支付即代表您已同意
        <AgreementLink text="《用户充值协议》" page="payPolicy" />
      </p>
      {busy && (
        <div role="status" className="pointer-events-none absolute inset-0 grid place-items-center">
          <LoadingBox />
        </div>
      )}
    </div>
  </TitledBottomSheet>
);
