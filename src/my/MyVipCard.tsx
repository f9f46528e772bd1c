import { observer } from 'mobx-react-lite';
import { User } from '../account/User';
import { pages } from '../core/pages';
import { AssetImage } from '../kit/AssetImage';
import { imagePath } from '../kit/imagePath';
import { onEvent } from '../platform/analytics';

function open() {
  onEvent('vip');
  void pages.push('/home/vip');
}

/** Leads to the membership. */
export const MyVipCard = observer(() => (
  <button
    type="button"
    className="mx-12 flex h-56 shrink-0 items-center gap-8 rounded-t-8 bg-center bg-cover px-12 text-left"
    style={{ backgroundImage: `url("${imagePath('chongzhi_bg.png')}")` }}
    onClick={open}
  >
    <AssetImage name="vip_icon.png" width={24} />
    <span className="flex-1 font-medium text-16 text-[#ffcfa1]">VIP会员</span>
    <span className="grid h-32 w-91 place-items-center rounded-16 bg-linear-to-r from-[#ffe0b3] to-[#ffca9c] text-14 text-[#733305]">
      {User.userInfo?.isVip === 1 ? '立即续费' : '立即开通'}
    </span>
  </button>
));
