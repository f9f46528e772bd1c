import { observer } from 'mobx-react-lite';
import { FollowButton } from '../../account/FollowButton';
import { AssetImage } from '../../kit/AssetImage';
import type { CellProps } from '../../kit/list/GroupedList';
import { NetworkImage } from '../../kit/NetworkImage';
import { TagChip } from '../../kit/TagChip';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import type { RankRow } from './ExpertRankListController';

/** A place in a ranking, the first three with a medal. */
export const RankCell = observer(({ row: { place, expert, open }, first }: CellProps<RankRow>) => (
  <div className={`relative mx-16 flex h-60 items-center gap-8 ${first ? '' : 'border-line border-t-[0.5px]'}`}>
    <button type="button" aria-label={expert.userName ?? '专家'} className="touch-all" onClick={open} />
    <span className="flex w-24 shrink-0 justify-center text-13">
      {place <= 3 ? <AssetImage name={`expert_top${place}.png`} alt={`第${place}名`} width={24} /> : place}
    </span>
    <NetworkImage src={expert.userLogo} fallback="my_person.png" className="size-32 rounded-full" />
    {/* Where both have no room beside each other, the figure stands below. */}
    <div className="flex min-w-0 flex-1 flex-wrap items-center gap-x-8">
      <span className="min-w-0 grow basis-70 truncate">{expert.userName}</span>
      {FeatureSwitches.expertRecord && <TagChip text={expert.value} kind={4} />}
    </div>
    <div className="relative ml-4">
      <FollowButton userId={expert.id} focus={expert.isFocus} />
    </div>
  </div>
));
