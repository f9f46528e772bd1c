import { AssetImage } from '../../kit/AssetImage';
import { RoundedButton } from '../../kit/RoundedButton';

interface Props {
  /** How many matches the filter hides. */
  count: number;
  onClose: () => void;
  onReset: () => void;
}

/** Lies over the bottom edge of a match list whose filter hides matches. */
export const MatchListBottomBar = ({ count, onClose, onReset }: Props) => (
  <div className="absolute inset-x-0 bottom-0 flex items-center bg-[#feecec] py-5 pr-12 pl-8 text-12 text-sub">
    <button type="button" data-closer aria-label="关闭" className="touch-40 p-2" onClick={onClose}>
      <AssetImage name="close.png" width={14} tint="var(--color-faint)" />
    </button>
    <span className="flex-1 truncate">筛选后，合计隐藏{count}场比赛</span>
    <RoundedButton className="h-22 w-64 border-[0.5px] border-brand text-12" onTap={onReset}>
      恢复默认
    </RoundedButton>
  </div>
);
