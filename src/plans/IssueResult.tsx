import { wholePercent } from '../core/wholePercent';
import { issueStates } from './issueStates';
import type { PlanFormIssueEntity } from './PlanFormIssueEntity';
import { ResultStamp } from './ResultStamp';

/** What an issue has brought once it is over. */
export const IssueResult = ({ issue: { state, issueProfit } }: { issue: PlanFormIssueEntity }) => (
  <div className="relative flex h-36 items-center">
    <p className="h-32 flex-1 rounded-4 bg-ground text-center text-12 leading-32">
      {state === issueStates.hit ? (
        <>
          本期综合回报率 <span className="text-brand">{wholePercent(issueProfit)}%</span>
        </>
      ) : (
        '本期未命中'
      )}
    </p>
    <ResultStamp labelType="planForm" status={state} className="absolute right-32" />
  </div>
);
