import { real, record, text } from '../../core/record';

/** Coins that are sold in one piece. */
export class RechargeItemEntity extends record({
  content: text,
  description: text,
  gold: real,
  id: text,
  /** In yuan. */
  payAmt: real,
  productId: text,
  tag: text,
}) {}
