import { observer } from 'mobx-react-lite';
import { User } from '../account/User';
import type { Page } from '../core/Page';
import { pages } from '../core/pages';
import { KeywordText } from '../kit/KeywordText';
import { onEvent } from '../platform/analytics';
import { openLiveMatch } from '../sport/openLiveMatch';
import { ExpertLabel, openExpert } from './ExpertLabel';
import { ExpertRatio } from './ExpertRatio';
import { PlanFooter } from './PlanFooter';
import { PlanMatches } from './PlanMatches';
import { ResultStamp } from './ResultStamp';
import type { Rows } from './Rows';

export interface PlanCellProps {
  row: Rows;
  hideExpert?: boolean;
  hideMatches?: boolean;
  /** The number of the list that it stands in: 2, where the best hit rates come first, shows the hit rate. */
  searchType?: number;
}

/** A plan in a list. The card around it has 12 at the sides, which answer taps as well. */
export const PlanCell = observer(
  ({ row: plan, hideExpert = false, hideMatches = false, searchType }: PlanCellProps) => {
    if (plan.planStatus === null) return null;
    return (
      <article className="relative bg-white pb-15">
        <button
          type="button"
          aria-label={plan.planTitle || '方案'}
          className="touch-all -inset-x-12!"
          onClick={() => openPlan(plan)}
        />
        {!hideExpert && (
          <div className="flex h-62 items-center justify-between gap-8 pt-12">
            <ExpertLabel expert={plan} live={!!plan.liveId} onTap={() => openAuthor(plan)} />
            <ExpertRatio plan={plan} searchType={searchType} />
          </div>
        )}
        {/* The stamp of a plan that is settled lies over the end of the lines. */}
        <h2 className={`line-clamp-2 pt-6 text-16 leading-22 ${hideMatches && plan.planStatus ? 'pr-36' : ''}`}>
          {plan.playTypeName !== null && <span className="text-17">[{plan.playTypeName}]</span>}
          {'\u2000'}
          <KeywordText text={plan.planTitle || '暂无内容'} />
        </h2>
        {!hideMatches && <PlanMatches plan={plan} />}
        <PlanFooter plan={plan} />
        <ResultStamp
          labelType="viewpoint"
          status={plan.planStatus}
          className={`absolute right-0 ${hideMatches ? 'bottom-35' : 'bottom-50'}`}
        />
      </article>
    );
  },
);

function openPlan({ id }: Rows) {
  onEvent('gdxq', { gdxq: pages.current === '/expert/viewpoint' ? 5 : 0 });
  // A plan may open over another one, but not twice.
  const again = (top: Page | undefined) => top?.args !== id;
  void User.needLogin(() => pages.push('/expert/viewpoint', { args: id, again }));
}

/** Opens the match that the expert talks about right now, else their home page. */
function openAuthor(plan: Rows) {
  if (!openLiveMatch(plan)) void openExpert(plan.expertId, plan.sportsId);
}
