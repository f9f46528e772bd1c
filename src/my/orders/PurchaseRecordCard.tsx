import { pages } from '../../core/pages';
import { toInt } from '../../core/text';
import { AssetImage } from '../../kit/AssetImage';
import { Block } from '../../kit/Block';
import { NetworkImage } from '../../kit/NetworkImage';
import { ResultStamp } from '../../plans/ResultStamp';
import { onEvent } from '../../platform/analytics';
import { AiOrderLines } from './AiOrderLines';
import { OrderFooter, type OrderProps } from './OrderFooter';
import type { OrderRecordEntity } from './OrderRecordEntity';
import { OrderStages } from './OrderStages';
import { orderLinks } from './orderLinks';
import { PickedMatches } from './PickedMatches';

/** An order: what was bought, what it has cost, and where it leads. */
export const PurchaseRecordCard = ({ record, type }: OrderProps) => (
  <Block className="mx-10 mt-10 px-10 pb-10 text-12" {...(type === 'plan' && { onTap: () => openPlan(record) })}>
    <Header record={record} type={type} />
    {type === 'planForm' && <OrderStages record={record} />}
    <hr className="border-line border-t-[0.5px]" />
    {type === 'plan' && (
      <div className="relative">
        <PickedMatches matches={record.matchList} divided />
        <ResultStamp labelType="viewpoint" status={toInt(record.planStatus)} className="absolute top-10 right-0" />
      </div>
    )}
    {record.content && type === 'ai' && <AiOrderLines content={record.content} />}
    <OrderFooter record={record} type={type} />
  </Block>
);

function openPlan({ planId }: OrderRecordEntity) {
  onEvent('wd_wdyg_djgd');
  void pages.push('/expert/viewpoint', { args: planId });
}

const states: Readonly<Record<number, string>> = { 1: '已完成', 2: '已退款' };

function Header({ record, type }: OrderProps) {
  const { expertLogo, expertName, issue, status } = record;
  const isAi = type === 'ai';
  return (
    <header className="flex h-52 items-center justify-between gap-8">
      <button
        type="button"
        className="flex h-full min-w-0 items-center text-15"
        onClick={() => void orderLinks[type].seller(record)}
      >
        <NetworkImage src={expertLogo} className={isAi ? 'size-52 round-sign' : 'mr-10 size-32 rounded-full'} />
        <span className="truncate">{expertName}</span>
        {type === 'planForm' && !!issue && <span className="whitespace-nowrap text-[#2e4a7d]">[{issue}期]</span>}
        <AssetImage name="arrow_right.png" width={5} className="ml-6" />
      </button>
      <span className="shrink-0 text-sub">{states[status || (type === 'planForm' ? 1 : 0)]}</span>
    </header>
  );
}
