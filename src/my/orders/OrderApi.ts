import type { How } from '../../core/Load';
import { pageOf } from '../../core/readRows';
import { ask } from '../../server/ask';
import { userId } from '../../server/LocalStore';
import type { OrderRecordEntity } from './OrderRecordEntity';
import { PurchaseType } from './PurchaseType';

export const OrderApi = {
  orderList(type: PurchaseType, page: number, how: How) {
    const { path, Order } = PurchaseType[type];
    const params = { data: { userId: userId() }, page, pageSize: 15 };
    return ask(path, pageOf<OrderRecordEntity>(Order), params, how);
  },
};
