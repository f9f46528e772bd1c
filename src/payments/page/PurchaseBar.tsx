import { RoundedButton } from '../../kit/RoundedButton';
import { onEvent } from '../../platform/analytics';
import { writePrice } from '../coins';
import type { Package } from './PackageCards';
import { type PackageLook, packageLooks } from './packageLooks';

interface Props {
  /** The package that is chosen; there is none until they have loaded. */
  item: Package | undefined;
  look?: PackageLook;
  onPay: () => void;
}

/** Stands below a purchase page with the price of what is chosen. */
export function PurchaseBar({ item, look = 'red', onPay }: Props) {
  const { ink, button } = packageLooks[look];
  const price = item?.payPrice ?? item?.price;

  function pay() {
    onEvent('aixq_zfyd');
    if (price || !item) onPay();
  }
  return (
    <div className="flex h-56 items-center gap-6 px-16">
      <span className={`font-medium text-16 ${ink}`}>{writePrice(price)}</span>
      {item?.price && item.price !== price && <s className="text-12 text-faint">{item.price}</s>}
      <RoundedButton className={`ml-auto h-40 w-108 font-medium text-15 ${button}`} onTap={pay}>
        立即支付
      </RoundedButton>
    </div>
  );
}
