import { ask } from '../../server/ask';
import { VipInfoEntity } from './VipInfoEntity';

export const VipApi = {
  getVipPay: () => ask('/user/app-user-vip/vip', VipInfoEntity),
};
