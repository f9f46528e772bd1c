import { observer } from 'mobx-react-lite';
import { AssetImage } from '../kit/AssetImage';
import { RoundedButton } from '../kit/RoundedButton';
import { writeBalance } from '../payments/writeBalance';
import { openOwn } from './openOwn';

const openRecharge = () => openOwn('cz', '/my/recharge', { cz: '0' });

/** What the user has: coins and coupons, null as long as nobody knows how many. */
export const MyNumbers = observer(({ coupons }: { coupons: number | null }) => (
  <div className="mb-20 flex items-center divide-x divide-[#ddd] text-center *:flex-1">
    <Figure value={writeBalance('0.00')} label="我的球币" onTap={openRecharge} />
    <Figure value={String(coupons ?? '-')} label="优惠券" onTap={() => openOwn('yhq', '/my/coupons')} />
    <div className="flex flex-col items-center gap-6">
      <AssetImage name="recharge_icon.png" width={24} />
      <RoundedButton className="touch-40 h-24 w-56 bg-brand text-12 text-white" onTap={openRecharge}>
        充值
      </RoundedButton>
    </div>
  </div>
));

const Figure = ({ value, label, onTap }: { value: string; label: string; onTap: () => void }) => (
  <button type="button" className="flex min-w-0 flex-col items-center gap-4" onClick={onTap}>
    <span className="max-w-full truncate px-4 font-din font-medium text-18">{value}</span>
    <span className="text-14 text-sub">{label}</span>
  </button>
);
