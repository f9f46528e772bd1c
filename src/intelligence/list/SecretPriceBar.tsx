import { observer } from 'mobx-react-lite';
import { User } from '../../account/User';
import { pages } from '../../core/pages';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { AccessBar } from '../../payments/page/AccessBar';
import type { loadSecretAccess } from './loadSecretAccess';

/** What the access to all reports costs, and until when the user has it. */
export const SecretPriceBar = observer(({ access }: { access: ReturnType<typeof loadSecretAccess> }) => {
  useLoad(access);
  useVisits(access);
  const { price, couponPrice, endTime, open } = access.value ?? {};
  return (
    <AccessBar
      price={price}
      couponPrice={couponPrice}
      endTime={endTime}
      buttonText={open ? '立即续费' : '立即开通'}
      onTap={() => void User.needLogin(() => pages.push('/secret/pay'))}
    />
  );
});
