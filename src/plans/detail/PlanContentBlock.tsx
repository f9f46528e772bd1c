import { OfferNote } from '../OfferNote';
import type { PlanInfoEntity } from '../PlanInfoEntity';
import { CountdownClock } from './CountdownClock';
import { PlanHtmlView } from './PlanHtmlView';

/** What the expert writes: a summary for everybody, and the text that has to be paid. */
export const PlanContentBlock = ({ plan }: { plan: PlanInfoEntity }) => (
  <div className="px-16">
    {plan.activityId !== null && (
      <div className="mb-8">
        <OfferNote activityId={plan.activityId} label="该方案享受" />
      </div>
    )}
    <PlanHtmlView html={plan.planSummary} />
    {!!plan.feeContentCnt && (
      <>
        <p className="mt-20 mb-12 flex items-center gap-11 text-12 text-brand before:h-[0.5px] before:flex-1 before:bg-brand after:h-[0.5px] after:flex-1 after:bg-brand">
          以下文字为付费内容
        </p>
        {plan.readable ? <PlanHtmlView html={plan.feeContent} /> : <CountdownClock end={plan.matchTime} />}
      </>
    )}
  </div>
);
