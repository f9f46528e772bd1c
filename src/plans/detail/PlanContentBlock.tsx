import { PaidTextLine } from '../../payments/PaidTextLine';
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
        <PaidTextLine />
        {plan.readable ? <PlanHtmlView html={plan.feeContent} /> : <CountdownClock end={plan.matchTime} />}
      </>
    )}
  </div>
);
