import { observer } from 'mobx-react-lite';
import { User } from '../../account/User';
import { pages } from '../../core/pages';
import { useLoad } from '../../kit/list/useLoad';
import { useVisits } from '../../kit/list/useVisits';
import { AccessBar } from '../../payments/page/AccessBar';
import type { loadSecretAccess } from './secretAccess';

/** The price of the access to the reports, and until when the user has it. */
export const SecretPriceBar = observer(({ access }: { access: ReturnType<typeof loadSecretAccess> }) => {
  useLoad(access);
  useVisits(access);
  const { value } = access;
  return (
    <AccessBar
      price={value?.price}
      couponPrice={value?.couponPrice}
      endTime={value?.endTime}
      buttonText={value?.open ? '立即续费' : '立即开通'}
      onTap={() => void User.needLogin(() => pages.push('/secret/pay'))}
    />
  );
});
