import { observer } from 'mobx-react-lite';
import { User } from '../../account/User';
import { rewriteTime } from '../../core/DateFormatUtils';
import { pages } from '../../core/pages';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { writeCoins } from '../../payments/coins';
import { FloatingPayBar } from '../../payments/page/FloatingPayBar';
import type { loadSecretAccess } from './secretAccess';

/** What the access to all reports costs, and until when the user has it. */
export const SecretPriceBar = observer(({ access }: { access: ReturnType<typeof loadSecretAccess> }) => {
  useLoad(access);
  useVisits(access);
  const { price = null, couponPrice = null, endTime, open } = access.value ?? {};
  const end = rewriteTime(endTime, 'yyyy-MM-dd');
  return (
    <FloatingPayBar
      label={open ? '立即续费' : '立即开通'}
      onTap={() => void User.needLogin(() => pages.push('/secret/pay'))}
    >
      {couponPrice === null ? '球币' : writeCoins(couponPrice)}
      {price !== null && price !== couponPrice && (
        <s className="ml-4 font-normal text-12 text-faint">{writeCoins(price)}</s>
      )}
      {end && <small className="block font-normal text-10 text-faint">到期时间：{end}</small>}
    </FloatingPayBar>
  );
});
