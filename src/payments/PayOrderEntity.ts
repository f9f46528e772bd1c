import { integer, record, text } from '../core/record';

/** An order in money. */
export class PayOrderEntity extends record({
  id: text,
  createStatus: integer,
  /** What the phone's pay service takes. */
  payCertificate: text,
}) {}
