import { integer, listOf, record, text, truth } from '../../core/record';

/** A package that opens the membership for some time. */
export class VipPriceEntity extends record({
  id: integer,
  name: text,
  /** With its unit, such as "38球币". */
  price: text,
  /** Without a unit. */
  priceOld: text,
  tag: text,
}) {}

/** The membership of the user, and what prolongs it. */
export class VipInfoEntity extends record({
  endTime: text,
  open: truth,
  prices: listOf(VipPriceEntity),
}) {}
