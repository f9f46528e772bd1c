import type { How } from '../../core/Load';
import { ask } from '../../server/ask';
import { VipInfoEntity } from './VipInfoEntity';

export const VipApi = {
  getVipPay: (how: How) => ask('/user/app-user-vip/vip', VipInfoEntity, undefined, { ...how, anyCode: true }),
};
