import { observer } from 'mobx-react-lite';
import { User } from '../../account/User';
import { rewriteTime } from '../../core/DateFormatUtils';
import { pages } from '../../core/pages';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { RoundedButton } from '../../kit/RoundedButton';
import { writeCoins } from '../../payments/coins';
import type { loadSecretAccess } from './secretAccess';

/** Floats over the reports with the price of the access to them, and until when the user has it. */
export const SecretPriceBar = observer(({ access }: { access: ReturnType<typeof loadSecretAccess> }) => {
  useLoad(access);
  useVisits(access);
  const { price = null, couponPrice = null, endTime, open } = access.value ?? {};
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
      <RoundedButton
        className="h-40 w-108 shrink-0 bg-brand font-medium text-14 text-white"
        onTap={() => void User.needLogin(() => pages.push('/secret/pay'))}
      >
        {open ? '立即续费' : '立即开通'}
      </RoundedButton>
    </div>
  );
});
