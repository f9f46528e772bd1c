import { readTimeOrNull, timeAgo } from '../core/DateFormatUtils';
import { AssetImage } from '../kit/AssetImage';
import { checkMoney } from './checkMoney';
import type { Rows } from './Rows';

/** When a plan was published, how many have looked at it, and what it costs until its result is known. */
export function PlanFooter({ plan }: { plan: Rows }) {
  const published = readTimeOrNull(plan.planPublicTime);
  return (
    <div className="mt-10 flex h-16 items-center justify-between gap-8 whitespace-nowrap text-10 text-faint">
      <span className="min-w-0 truncate">
        {published && <span className="mr-6">{timeAgo(published.getTime())}</span>}
        {plan.pv ?? 0}人感兴趣
      </span>
      {plan.planStatus === 0 ? <Price plan={plan} /> : <span className="text-12">查看</span>}
    </div>
  );
}

const coins = (price: string | null) => price && `${checkMoney(price)}球币`;

function Price({ plan: { price, priceReal, priceCoupon, activityId } }: { plan: Rows }) {
  const isFree = priceReal === '0.00';
  const shown = priceCoupon ? `券后${coins(priceCoupon)}` : isFree ? '免费查看' : coins(priceReal);
  return (
    <span className="flex shrink-0 items-center text-12">
      {priceReal !== price && <s className="mr-10">{coins(price)}</s>}
      <b className={`font-medium ${isFree ? 'text-[#ffb400]' : 'text-brand'}`}>{shown}</b>
      {(activityId === 1 || activityId === 2) && (
        <AssetImage name="buzhongtui.png" width={34} height={14} alt="不中退款" className="ml-8" />
      )}
      {activityId === 3 && (
        <AssetImage name="vip_free_tag.png" width={58} height={15} alt="会员免费看" className="ml-8" />
      )}
    </span>
  );
}
