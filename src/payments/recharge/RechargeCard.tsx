import type { RechargeItemEntity } from './RechargeItemEntity';

interface Props {
  item: RechargeItemEntity;
  chosen: boolean;
  onTap: () => void;
}

/** Coins that can be bought with a tap. */
export const RechargeCard = ({ item: { gold, content, payAmt, tag }, chosen, onTap }: Props) => (
  <button
    type="button"
    aria-pressed={chosen}
    className={`relative flex h-80 min-w-0 flex-col items-center justify-center rounded-4 border-[0.5px] ${chosen ? 'border-brand bg-brand/10 text-brand' : 'border-transparent bg-[#f7f7f7]'}`}
    onClick={onTap}
  >
    <span className="font-medium text-16">{gold?.toFixed(0)}球币</span>
    <span className="h-16 max-w-full truncate text-11 text-brand">{content}</span>
    <span className="text-13">￥{payAmt?.toFixed(2)}</span>
    {tag && (
      <span className="absolute -top-4 -left-[0.5px] rounded-tl-4 rounded-br-4 bg-brand px-6 text-10 text-white leading-16">
        {tag}
      </span>
    )}
  </button>
);
