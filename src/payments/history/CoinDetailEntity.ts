import { record, text } from '../../core/record';

/** What the server tells of one change of the balance, in texts to be shown as they are. */
export class CoinDetailEntity extends record({
  createTime: text,
  description: text,
  goldAfter: text,
  goldChange: text,
  goldId: text,
  memo: text,
  payType: text,
  status: text,
  title: text,
}) {}
