import { FeatureOrderEntity, OrderRecordEntity, PlanFormOrderEntity } from './OrderRecordEntity';

/** The kinds of purchase, in the order of their tabs, and where the server lists their orders. */
export const PurchaseType = {
  plan: { title: '专家方案', path: '/plan/app-plan-do/orderList', Order: OrderRecordEntity },
  planForm: { title: '计划单', path: '/plan/app-plan-list/orderList', Order: PlanFormOrderEntity },
  ai: { title: '大数据', path: '/ai/app-ai-order/orderList', Order: FeatureOrderEntity },
  vip: { title: '会员', path: '/user/app-user-vip/orderList', Order: FeatureOrderEntity },
  secret: { title: '海外情报', path: '/info/app-reveal/orderList', Order: FeatureOrderEntity },
  subs: { title: '专家订阅', path: '/plan/app-idea/orderList', Order: FeatureOrderEntity },
} as const;
export type PurchaseType = keyof typeof PurchaseType;
