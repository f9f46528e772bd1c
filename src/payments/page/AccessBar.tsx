import { rewriteTime } from '../../core/DateFormatUtils';
import { RoundedButton } from '../../kit/RoundedButton';
import { writeCoins } from '../coins';

interface Props {
  /** In coins, before and after the coupon that the server proposes; null as long as nobody knows them. */
  price: number | null | undefined;
  couponPrice: number | null | undefined;
  /** Until when the user has it, or had it. */
  endTime: string | null | undefined;
  buttonText: string;
  onTap: () => void;
}

/** Floats over what is open for some days, with its price and the way to open it. */
export function AccessBar({ price = null, couponPrice = null, endTime, buttonText, onTap }: Props) {
  const end = rewriteTime(endTime, 'yyyy-MM-dd');
  return (
    <div className="absolute inset-x-12 bottom-[calc(24px+env(safe-area-inset-bottom))] flex h-48 items-center justify-between gap-8 rounded-full bg-white pr-4 pl-16 shadow-[0_4px_12px_#87909d21]">
      <div className="min-w-0 whitespace-nowrap">
        <p className="text-16 leading-[1.4]">
          <b className="font-medium text-brand">{couponPrice === null ? '球币' : writeCoins(couponPrice)}</b>
          {price !== null && price !== couponPrice && <s className="ml-4 text-12 text-faint">{writeCoins(price)}</s>}
        </p>
        {end && <p className="text-10 text-faint">到期时间：{end}</p>}
      </div>
      <RoundedButton className="h-40 min-w-108 shrink-0 bg-brand px-16 font-medium text-14 text-white" onTap={onTap}>
        {buttonText}
      </RoundedButton>
    </div>
  );
}
