import type { PlanFormIssueEntity } from '../../plans/PlanFormIssueEntity';

const running = 1;

/** How the sale of an issue stands: open, waiting for the next stage, or closed as that has begun. Null when there is nothing to tell. */
export function saleOf({ issueState, state, canBuy, purchased }: PlanFormIssueEntity) {
  if (issueState === running && state !== running) return 'waiting';
  if (canBuy === true && purchased === false) return 'open';
  return issueState === running && canBuy === false ? 'closed' : null;
}
