import { observer } from 'mobx-react-lite';
import { FollowButton } from '../account/FollowButton';
import { oneLine } from '../core/text';
import { AssetImage } from '../kit/AssetImage';
import { breakable } from '../kit/breakable';
import { Card } from '../kit/Card';
import { ExpertLabel, openExpert } from './ExpertLabel';
import { PlanCell } from './PlanCell';
import type { Rows } from './Rows';

/** The expert who talks about a match right now, and their plans on sale. */
export const ExpertIntroCard = observer(({ plans }: { plans: readonly Rows[] }) => {
  const [expert] = plans;
  if (!expert) return null;
  return (
    <Card className="relative mx-8 mt-8 px-12 pt-16">
      <AssetImage name="live_expert_back.png" className="absolute inset-x-0 top-0 w-full" />
      <div className="relative flex items-center justify-between gap-8">
        <ExpertLabel
          expert={expert}
          live
          nameClass="font-medium text-16"
          onTap={() => void openExpert(expert.expertId)}
        />
        <FollowButton expertId={expert.expertId} focus={expert.isFocus} className="h-30 w-80" />
      </div>
      <p className="wrap-anywhere relative mt-12 line-clamp-2 text-12 text-sub">
        专家简介：{breakable(oneLine(expert.expertInfo))}
      </p>
      <h3 className="relative mt-16 border-line border-t-[0.5px] pt-11 font-medium text-16">专家在售方案</h3>
      {plans.map(plan => (
        <div key={plan.id} className="mt-6 not-last:border-line not-last:border-b-[0.5px]">
          <PlanCell row={plan} hideExpert />
        </div>
      ))}
    </Card>
  );
});
