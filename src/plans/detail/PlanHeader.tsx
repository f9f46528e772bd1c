import { observer } from 'mobx-react-lite';
import type { Ref } from 'react';
import { FollowButton } from '../../account/FollowButton';
import { formatedString } from '../../core/DateFormatUtils';
import { zanNum } from '../../core/text';
import { onEvent } from '../../platform/analytics';
import { ExpertLabel } from '../ExpertLabel';
import type { PlanInfoEntity } from '../PlanInfoEntity';

interface Props {
  plan: PlanInfoEntity;
  /** The row with the expert. */
  expertRow: Ref<HTMLDivElement>;
  onExpert: () => void;
}

/** Only above ten thousand, and not from there on, interest is told roughly. */
const interest = (count: number) => (count > 10_000 ? zanNum(count) : count);

/** What a plan is called, and who has written it. */
export const PlanHeader = observer(({ plan, expertRow, onExpert }: Props) => (
  <header className="px-16 pt-10">
    <h2 className="font-medium text-22 leading-30">{plan.planTitle}</h2>
    <p className="mt-10 text-12 text-faint">
      {plan.pubTime && formatedString(plan.pubTime, 'yyyy-MM-dd HH:mm')} 发布 · {interest(plan.pv ?? 0)}人感兴趣
    </p>
    <div ref={expertRow} className="mt-6 flex h-50 items-center justify-between gap-8">
      <ExpertLabel expert={plan} onTap={onExpert} />
      <FollowButton
        expertId={plan.expertId}
        focus={plan.isFocus}
        onChange={focus => onEvent('gdxq', { gdxq: focus })}
      />
    </div>
  </header>
));
