/*
 * Lays out a coupon: name and amount on top, validity and condition below them, the remark under a
 * dashed line. The cards decide on colours, mark and children, while the line on validity comes
 * from validityOf, whose kind picks a function from lines. When enabled is false, name, amount,
 * condition and remark get no colour class of their own and inherit the faint grey of the card.
 */
import type { ReactNode } from 'react';
import { DashedDivider } from '../../kit/DashedDivider';
import { useNow } from '../../kit/useNow';
import { type Validity, validityOf } from './validity';

/**
 * The fields that the coupons of both cards have in common, so that either entity can be passed as
 * it is.
 */
interface Coupon {
  name: string | null;
  typeUpper: string | null;
  typeLower: string | null;
  condition: string | null;
  remark: string | null;
  startTime: string | null;
  endTime: string | null;
}

interface Props {
  coupon: Coupon;
  /** Whether the card has its colours; otherwise it is grey. */
  enabled: boolean;
  /** Whether it has been used or has expired, so that only its end counts. */
  isOver?: boolean;
  titleClass?: string;
  /** Stands at the right of the amount, and keeps its width free below. */
  mark?: ReactNode;
  /** Stands at the right of the description. */
  children?: ReactNode;
}

/** What all cards of coupons show. */
export function CouponFace({ coupon, enabled, isOver = false, titleClass = '', mark, children }: Props) {
  // The mark is 34 wide in the upper row. The lower row has a gap of 8 and an empty span of 26,
  // which makes 34 again, so the condition ends right below the amount.
  return (
    <div className={`rounded-8 bg-white px-12 text-12 ${enabled ? '' : 'text-faint'}`}>
      <div className="flex h-82 flex-col">
        <div className="flex min-h-0 flex-7 items-end">
          <h2 className={`min-w-0 flex-1 truncate pb-4 font-semibold text-16 ${enabled ? titleClass : ''}`}>
            {coupon.name}
          </h2>
          <p className={`whitespace-nowrap font-medium leading-none ${enabled ? 'text-brand' : ''}`}>
            <span className="font-din text-[30px]">{coupon.typeUpper}</span>
            {coupon.typeLower}
          </p>
          {mark && <span className="flex w-34 justify-end pb-5">{mark}</span>}
        </div>
        <div className="flex min-h-0 flex-5 items-center gap-8">
          <p className="min-w-0 flex-1 truncate">
            <ValidityLine coupon={coupon} enabled={enabled} isOver={isOver} />
          </p>
          <p className={enabled ? 'text-brand' : ''}>{coupon.condition}</p>
          {mark && <span className="w-26" />}
        </div>
      </div>
      <DashedDivider />
      <div className="flex min-h-40 items-center">
        <p className={`min-w-0 flex-1 py-8 ${enabled ? 'text-sub' : ''}`}>{coupon.remark}</p>
        {children && <div className="flex h-40 items-center pl-20">{children}</div>}
      </div>
    </div>
  );
}

/**
 * Keyed by the kinds of Validity, so a kind that is added there doesn't compile until it has its
 * line here.
 */
const lines: Readonly<Record<Validity['kind'], (text: string, enabled: boolean) => ReactNode>> = {
  until: text => `有效期至${text}`,
  clock: (text, enabled) => (
    <>
      仅剩 <span className={`tabular-nums ${enabled ? 'text-brand' : ''}`}>{text}</span>
    </>
  ),
  // The label keeps its blue on a grey card too, since this entry takes no account of enabled.
  pending: text => (
    <>
      <span className="text-[#2766d6]">待生效</span>
      <span className="tabular-nums">{text}</span>后
    </>
  ),
};

/**
 * Calls useNow here and not in CouponFace, so that a render which the hook causes is confined to
 * this line.
 */
function ValidityLine({ coupon, enabled, isOver }: Required<Pick<Props, 'coupon' | 'enabled' | 'isOver'>>) {
  const { kind, text } = validityOf(coupon, useNow(), isOver);
  return <span className={enabled ? 'text-sub' : ''}>{lines[kind](text, enabled)}</span>;
}
