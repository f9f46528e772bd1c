import { sellAi } from './ai/aiOrders.ts';
import { sellSubscription } from './experts/subscriptions.ts';
import { sellIntelligence } from './intelligence/intelligenceOrders.ts';
import { type Seller, scenes } from './payments/Shop.ts';
import { sellVip } from './payments/vip.ts';
import { sellPlanForm } from './plans/planFormAnswers.ts';
import { sellPlan } from './plans/terms.ts';

/** Who sells what, by the scene that the app pays in. */
export const sellers: Record<number, Seller> = {
  [scenes.plan]: sellPlan,
  [scenes.subscription]: sellSubscription,
  [scenes.planForm]: sellPlanForm,
  [scenes.ai]: sellAi,
  [scenes.vip]: sellVip,
  [scenes.intelligence]: sellIntelligence,
};
