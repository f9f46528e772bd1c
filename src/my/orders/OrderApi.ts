import type { How } from '../../core/Load';
import { pageOf } from '../../core/readRows';
import { ask } from '../../server/ask';
import { userId } from '../../server/LocalStore';
import type { OrderRecordEntity } from './OrderRecordEntity';
import { PurchaseType } from './PurchaseType';

const pageSize = 15;

export const OrderApi = {
  orderList(type: PurchaseType, page: number, how: How) {
    const { path, Order } = PurchaseType[type];
    const params = { data: { userId: userId() }, page, pageSize };
    return ask(path, pageOf<OrderRecordEntity>(Order, pageSize), params, how);
  },
};
