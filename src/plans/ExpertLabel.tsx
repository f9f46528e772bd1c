import { observer } from 'mobx-react-lite';
import { AvatarNameLabel } from '../account/AvatarNameLabel';
import { pages } from '../core/pages';
import { TagChip } from '../kit/TagChip';
import { FeatureSwitches } from '../resources/FeatureSwitches';
import { sportOf } from '../sport/Sport';

/** What the records of plans tell of their expert. */
interface PlanExpert {
  expertId: string | null;
  expertLogo: string | null;
  expertName: string | null;
  firstTag: string | null;
  secondTag: string | null;
}

interface Props {
  expert: PlanExpert;
  live?: boolean;
  nameClass?: string;
  onTap: () => void;
}

/** The expert who has written a plan. */
export const ExpertLabel = observer(({ expert, onTap, ...look }: Props) => (
  <AvatarNameLabel
    {...look}
    logo={expert.expertLogo}
    userId={expert.expertId}
    name={expert.expertName}
    needJump={onTap}
  >
    {FeatureSwitches.expertRecord && (
      <span className="flex gap-6">
        <TagChip text={expert.firstTag} kind={4} />
        <TagChip text={expert.secondTag} kind={5} />
      </span>
    )}
  </AvatarNameLabel>
));

/** Opens the home page of an expert, at a sport if one is given. */
export const openExpert = (expertId: string | null, sportsId?: number | null) =>
  pages.push('/user/page', {
    args: expertId,
    params: { type: '2', ...(sportsId !== undefined && { index: sportOf(sportsId).key }) },
  });
