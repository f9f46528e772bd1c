import { decimal } from '../../core/text';
import { AssetImage } from '../../kit/AssetImage';
import { copy } from '../../kit/copy';
import { RoundedButton } from '../../kit/RoundedButton';
import { writeCoins } from '../../payments/coins';
import { OfferNote } from '../../plans/OfferNote';
import { offerRules } from '../../plans/offers';
import type { OrderRecordEntity } from './OrderRecordEntity';
import { orderLinks } from './orderLinks';
import type { PurchaseType } from './PurchaseType';

export interface OrderProps {
  record: OrderRecordEntity;
  type: PurchaseType;
}

/** The price, number and time of an order, and a button to buy it again. */
export function OrderFooter({ record, type }: OrderProps) {
  const { couponInfo1, couponInfo2, createTime, id, activityId, gold } = record;
  const { renew } = orderLinks[type];
  return (
    <footer className="flex flex-col gap-4 pt-10 text-faint">
      {couponInfo1 !== null && couponInfo2 !== null && (
        <p>
          {couponInfo1}
          <span className="text-brand">{couponInfo2}</span>
        </p>
      )}
      <p>下单时间 {createTime}</p>
      <p className="flex items-center gap-4">
        <span className="truncate">订单编号 {id}</span>
        <button
          type="button"
          aria-label="复制订单编号"
          className="touch-40 shrink-0"
          onClick={() => void copy(id ?? '', '已复制订单编号')}
        >
          <AssetImage name="copy.png" width={12} />
        </button>
      </p>
      <div className="flex items-center gap-8 font-medium text-ink">
        <div className="min-w-0 flex-1">
          {type === 'plan' && activityId !== null && offerRules[activityId] && (
            <OfferNote activityId={activityId} label="本单享受" icon="question_mark.png" className="text-faint" />
          )}
          {renew && <PackageLine record={record} />}
        </div>
        {type !== 'planForm' && gold !== null && <span className="whitespace-nowrap">实付{writeCoins(gold)}</span>}
        {renew && (
          <RoundedButton
            className="h-24 w-72 shrink-0 rounded-4 bg-brand text-13 text-white"
            onTap={() => void renew(record)}
          >
            立即续费
          </RoundedButton>
        )}
      </div>
    </footer>
  );
}

const PackageLine = ({ record: { days, gold } }: Pick<OrderProps, 'record'>) => (
  <p className="flex flex-wrap gap-x-4">
    <span>{days === '0天' ? '单条解锁' : `${days ?? ''}套餐`}</span>
    {gold !== null && <span>实付{decimal(gold)}球币</span>}
  </p>
);
