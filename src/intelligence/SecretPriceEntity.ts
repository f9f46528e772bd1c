import { integer, listOf, real, record, text, truth } from '../core/record';

export class SecretPriceOptionEntity extends record({
  id: integer,
  info: text,
  name: text,
  /** In coins. */
  price: real,
  priceOld: real,
  /** Stands on a ribbon. */
  tag: text,
}) {}

/** What the access to all reports costs, and until when the user has it. */
export class SecretPriceEntity extends record({
  endTime: text,
  open: truth,
  priceList: listOf(SecretPriceOptionEntity),
}) {}
