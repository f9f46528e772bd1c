import { AiTypeUtils } from '../../ai/AiTypeUtils';
import { pages } from '../../core/pages';
import { toInt } from '../../core/text';
import type { OrderRecordEntity } from './OrderRecordEntity';
import type { PurchaseType } from './PurchaseType';

type Open = (order: OrderRecordEntity) => unknown;

interface Links {
  /** Whom or what it was bought from. */
  seller: Open;
  /** Where to buy it again. */
  renew?: Open;
}

const openExpert: Open = ({ expertId }) => pages.push('/user/page', { args: expertId, params: { type: '2' } });

function openModel({ expertId }: OrderRecordEntity) {
  const route = AiTypeUtils.getRoute(AiTypeUtils.getCodeByPayType(toInt(expertId)));
  if (route) void pages.push(route);
}

/** Where the card of an order leads, by what was bought. */
export const orderLinks: Readonly<Record<PurchaseType, Links>> = {
  plan: { seller: openExpert },
  planForm: { seller: openExpert },
  ai: { seller: openModel, renew: ({ expertId }) => pages.push('/pick/ai/pay', { args: expertId }) },
  vip: { seller: () => pages.push('/home/vip'), renew: () => pages.push('/home/vip') },
  secret: { seller: () => pages.push('/match/secretList'), renew: () => pages.push('/secret/pay') },
  subs: {
    seller: () => pages.push('/pick/subs'),
    renew: ({ expertId }) => pages.push('/pick/subs/pay', { args: expertId }),
  },
};
