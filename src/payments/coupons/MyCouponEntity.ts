import { integer, record, text } from '../../core/record';

type MyDiscountUselessType = 'none' | 'notStart' | 'used' | 'expired';

const states: Readonly<Record<number, MyDiscountUselessType>> = {
  0: 'none',
  [-1]: 'notStart',
  1: 'used',
  2: 'expired',
};

/** A coupon in the user's wallet. */
export class MyCouponEntity extends record({
  condition: text,
  createTime: text,
  endTime: text,
  id: integer,
  maxLimit: text,
  name: text,
  remark: text,
  startTime: text,
  status: integer,
  typeLower: text,
  /** The amount as the coupon shows it, followed by `typeLower`. */
  typeUpper: text,
  /** The jump to where it serves. */
  useUrl: text,
  userId: text,
}) {
  /** Why it doesn't serve, "none" when it does; nothing when the server names another state. */
  get uselessType() {
    return states[this.status ?? Number.NaN];
  }
}
