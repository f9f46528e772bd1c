/*
 * Checks saleOf against a table of issues, with the expected sale at the start of each row.
 */
import { expect, test } from 'vitest';
import { PlanFormIssueEntity } from '../../plans/PlanFormIssueEntity';
import { saleOf } from './saleOf';

// A purchased issue gives null while canBuy is true, but closed once it is false. Leaving canBuy
// out gives null as well, because only an explicit false closes a sale.
test.each([
  ['open', { issueState: 1, state: 1, canBuy: true, purchased: false }],
  ['closed', { issueState: 1, state: 1, canBuy: false, purchased: false }],
  ['closed', { issueState: 1, state: 1, canBuy: false, purchased: true }],
  ['waiting', { issueState: 1, state: 0, canBuy: false, purchased: false }],
  [null, { issueState: 1, state: 1, canBuy: true, purchased: true }],
  [null, { issueState: 1, state: 1, purchased: false }],
  [null, { issueState: 2, state: 2, canBuy: false, purchased: false }],
])('the sale is %s of an issue with %o', (sale, issue) => {
  expect(saleOf(new PlanFormIssueEntity(issue))).toBe(sale);
});
