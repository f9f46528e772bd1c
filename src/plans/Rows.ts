import { integer, listOf, named, record, text } from '../core/record';
import { PlanMatchBriesEntity } from './PlanMatchBriesEntity';

/** An expert's plan in a list. Prices are texts such as "12.50", in coins. */
export class Rows extends record({
  activityId: integer,
  activityName: text,
  expertBackRatio: text,
  expertBackRatioN: text,
  expertId: text,
  expertInfo: text,
  expertLogo: text,
  expertName: text,
  expertWinRatio: text,
  expertWinRatioN: text,
  firstTag: text,
  matchBries: listOf(PlanMatchBriesEntity),
  id: named('planId', integer),
  planIssueNo: text,
  planPublicTime: text,
  planStatus: integer,
  planSummary: text,
  planTitle: text,
  playType: text,
  playTypeName: text,
  price: text,
  priceCoupon: text,
  priceReal: text,
  sportsId: integer,
  pv: integer,
  secondTag: text,
  isFocus: integer,
  vipBtn: integer,
  liveId: integer,
  matchId: integer,
  liveSportsId: integer,
}) {}

/** How many plans most lists bring at a time. */
export const plansPerPage = 15;
