import { integer, record, text, truth } from '../core/record';
import { PlanFormIssueEntity } from './PlanFormIssueEntity';

/** An expert's plan form in the list of them, with its current issue. */
export class PlanFormEntity extends record({
  buy: integer,
  canBuy: truth,
  expertFocus: truth,
  expertId: text,
  expertLogo: text,
  expertName: text,
  expertProfit: text,
  issue: integer,
  issueId: integer,
  maxRed: text,
  purchased: truth,
  pv: integer,
  stage: integer,
  state: integer,
  tag: text,
}) {}

/** An issue of a plan form, and its expert. */
export class PlanFormDetailEntity extends record({
  expertFocus: truth,
  expertId: text,
  expertLogo: text,
  expertName: text,
  planListIssue: PlanFormIssueEntity,
}) {}
