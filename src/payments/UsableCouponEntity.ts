import { integer, real, record, text } from '../core/record';

/** A coupon of the user, judged by the server for one price. */
export class UsableCouponEntity extends record({
  /** 1: it is proposed. */
  autoSelect: integer,
  /** 1: it serves for the price. */
  canUse: integer,
  condition: text,
  createTime: text,
  endTime: text,
  /** By how many coins it lowers the price. */
  gold: real,
  id: integer,
  name: text,
  reason: text,
  remark: text,
  sign: integer,
  startTime: text,
  typeLower: text,
  /** The amount as the coupon shows it, followed by `typeLower`. */
  typeUpper: text,
  userId: text,
}) {}
