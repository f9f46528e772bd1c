import { useState } from 'react';
import { pages } from '../../core/pages';
import { toChn } from '../../core/text';
import { AssetImage } from '../../kit/AssetImage';
import type { OrderRecordEntity } from './OrderRecordEntity';
import { PickedMatches } from './PickedMatches';

/** The stages of a plan form, of which only the last one shows at first. */
export function OrderStages({ record: { stageList, issueId } }: { record: OrderRecordEntity }) {
  const [isOpen, setOpen] = useState(false);
  const stages = stageList?.toReversed() ?? [];
  return (
    <div className="flex flex-col gap-8 pb-8">
      {stages.slice(0, isOpen ? undefined : 1).map(({ stage, matchList }) => (
        <button
          key={stage}
          type="button"
          className="block w-full rounded-4 bg-ground p-8 text-left text-15"
          onClick={() => void pages.push('/expert/planForm/detail', { args: issueId })}
        >
          <span className="font-medium">阶段{toChn(stage)}</span>
          <PickedMatches matches={matchList} />
        </button>
      ))}
      {stages.length > 1 && (
        <button
          type="button"
          aria-expanded={isOpen}
          className="flex h-32 items-center justify-center gap-2 text-sub"
          onClick={() => setOpen(!isOpen)}
        >
          {isOpen ? '收起' : '全部'}
          <AssetImage name={isOpen ? 'arrow_up.png' : 'arrow_down.png'} width={12} />
        </button>
      )}
    </div>
  );
}
