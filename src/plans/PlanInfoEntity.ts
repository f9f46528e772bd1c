import { readTimeOrNull } from '../core/DateFormatUtils';
import { integer, listOf, type Reader, record, text } from '../core/record';
import { PlanMatchBriesEntity } from './PlanMatchBriesEntity';
import { PlanMatchPlaysEntity } from './PlanMatchPlaysEntity';
import { Rows } from './Rows';

/** A list without the nulls that the server may send in it. */
const present =
  <T>(list: Reader<T[]>): Reader<T[]> =>
  (value, key) =>
    list(Array.isArray(value) ? value.filter(item => item !== null) : value, key);

/** A plan as its page shows it, with what the user may read and buy. */
export class PlanInfoEntity extends record({
  activityId: integer,
  activityName: text,
  beginTime: text,
  expertId: text,
  expertLogo: text,
  expertName: text,
  firstTag: text,
  sportsId: integer,
  itemShow: present(listOf(PlanMatchPlaysEntity)),
  matchBries: present(listOf(PlanMatchBriesEntity)),
  payCnt: text,
  planContent: text,
  planId: integer,
  planIsOrder: text,
  planIssueNo: text,
  planPublicTime: text,
  planStatus: integer,
  planSummary: text,
  planTitle: text,
  price: text,
  priceReal: text,
  pushPlan: listOf(Rows),
  secondTag: text,
  isFocus: integer,
  pv: integer,
  isCanPay: integer,
  isCanRead: integer,
  footerContent: text,
  isShowFooter: integer,
  feeContent: text,
  feeContentCnt: integer,
  freeContent: text,
  vipBtn: integer,
  vipContent: text,
}) {
  get pubTime() {
    return readTimeOrNull(this.planPublicTime);
  }

  /** The first kick-off, when the sale ends. */
  get matchTime() {
    return readTimeOrNull(this.beginTime);
  }

  get payable() {
    return (this.isCanPay ?? 0) >= 1;
  }

  /** Tells who taps why it can't be bought. */
  get whyClosed() {
    return this.footerContent || '方案所含比赛已开始，当前不可付费阅读！';
  }

  get hasFooter() {
    return (this.isShowFooter ?? 0) >= 1;
  }

  get readable() {
    return (this.isCanRead ?? 0) >= 1;
  }
}
