import { issueStates } from '../../plans/issueStates';
import type { PlanFormIssueEntity } from '../../plans/PlanFormIssueEntity';

const { running } = issueStates;

export type Sale = 'open' | 'waiting' | 'closed';

/** Whether the user can buy an issue: also while it waits for its next stage, if the server lets them. */
export const isOnSale = ({ canBuy, purchased }: PlanFormIssueEntity) => canBuy === true && purchased === false;

/** How the sale of an issue stands: open, waiting for the next stage, or closed as that has begun. Null when there is nothing to tell. */
export function saleOf(issue: PlanFormIssueEntity): Sale | null {
  const { issueState, state, canBuy } = issue;
  if (issueState === running && state !== running) return 'waiting';
  if (isOnSale(issue)) return 'open';
  return issueState === running && canBuy === false ? 'closed' : null;
}
