import { integer, listOf, named, real, record, text } from '../core/record';

/** A period that can be subscribed to. */
export class SubsPriceOptionEntity extends record({
  /** A note under the price, such as what a day costs. */
  min: text,
  /** What it costs now, with its unit, such as "88球币". */
  needPrices: text,
  /** What it costs otherwise. */
  prices: text,
  /** The period, such as "7天". */
  timeDay: text,
  id: named('type', integer),
}) {}

/** An expert whose articles can be subscribed to, and what that costs. */
export class SubsExpertEntity extends record({
  id: named('expertId', text),
  ideaExpertSubs: listOf(SubsPriceOptionEntity),
  info: text,
  logo: text,
  name: text,
  renew: text,
  /** 1 or more for subscribers. */
  subs: integer,
  /** How many subscribers there are. */
  subsCnt: integer,
  subsDay: real,
  subsDay15: real,
  subsDayTime: text,
  subsEndTime: text,
  subsMonth: real,
  subsPrice: text,
  subsWeek: real,
  /** Separated by commas. */
  tags: text,
  total: integer,
  /** How many articles the user can read now. */
  valid: integer,
  /** How many articles there are. */
  validTotal: text,
}) {
  get isSubscribed() {
    return (this.subs ?? 0) >= 1;
  }

  get tagList() {
    return this.tags?.split(',') ?? [];
  }
}
