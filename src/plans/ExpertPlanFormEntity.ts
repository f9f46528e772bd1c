import { integer, listOf, record, text } from '../core/record';
import { PlanFormIssueEntity } from './PlanFormIssueEntity';

/** How an issue has ended. */
export class Mark extends record({ state: integer, issue: integer, issueId: integer, title: text }) {}

/** The plan form of an expert: the issue on sale or under way, those before, and what they have brought. */
export class ExpertPlanFormEntity extends record({
  current: PlanFormIssueEntity,
  history: listOf(PlanFormIssueEntity),
  mark: listOf(Mark),
  maxRed: text,
  profit: text,
  profitTitle: text,
  tag: text,
}) {}
