import { integer, real, record, text } from '../../core/record';

/** Coins that have come or gone. */
export class CoinRecordEntity extends record({
  id: text,
  userId: text,
  type: integer,
  otherId: text,
  /** 1 when they have come. */
  goldSign: integer,
  /** How many, without a sign. */
  goldChange: real,
  /** The balance from then on. */
  goldAfter: real,
  status: integer,
  memo: text,
  extInfo: text,
  createTime: text,
}) {}
