import { rewriteTime } from '../../core/DateFormatUtils';
import { writeCoins } from '../coins';
import { FloatingPayBar } from './FloatingPayBar';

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
    <FloatingPayBar label={buttonText} onTap={onTap}>
      <p>
        <b className="font-medium text-brand">{couponPrice === null ? '球币' : writeCoins(couponPrice)}</b>
        {price !== null && price !== couponPrice && <s className="ml-4 text-12 text-faint">{writeCoins(price)}</s>}
      </p>
      {end && <p className="text-10 text-faint">到期时间：{end}</p>}
    </FloatingPayBar>
  );
}
