import { formatedString, isInToday, isInTommorow, readTimeOrNull } from '../core/DateFormatUtils';
import { integer, listOf, type Reader, real, record, text, truth } from '../core/record';
import { PlanMatchBriesEntity } from './PlanMatchBriesEntity';
import { PlanMatchPlaysEntity } from './PlanMatchPlaysEntity';

/** A stage of an issue: its matches and picks. Returns are fractions: 1.25 stands for 125%. */
export class PlanFormItemEntity extends record({
  issueId: integer,
  itemShow: listOf(PlanMatchPlaysEntity),
  matchBries: listOf(PlanMatchBriesEntity),
  matchTime: text,
  playType: integer,
  profit: real,
  profitMin: real,
  stage: integer,
  state: integer,
}) {}

/** Reads the end of the sale, and tells it as buyers see it. */
const deadline: Reader<string> = (value, key) => {
  const end = readTimeOrNull(text(value, key));
  if (!end) throw new TypeError(`${key} is no time`);
  if (end.getTime() <= Date.now()) return '已结束';
  const day = isInToday(end) ? '今天' : isInTommorow(end) ? '明天' : formatedString(end, 'dd ');
  return `${day}${formatedString(end, 'HH:mm')}截止`;
};

/** An issue of an expert's plan form, which is bought as a whole and runs in stages. */
export class PlanFormIssueEntity extends record({
  buy: integer,
  canBuy: truth,
  canRead: truth,
  issue: integer,
  issueId: integer,
  issueProfit: real,
  issueStage: integer,
  issueState: integer,
  list: listOf(PlanFormItemEntity),
  matchTime: deadline,
  price: real,
  purchased: truth,
  pv: integer,
  sportsId: integer,
  state: integer,
}) {
  /** What its present stage returns at least. */
  get minReturn() {
    return this.list?.find(({ stage }) => stage === this.issueStage)?.profitMin ?? null;
  }
}
