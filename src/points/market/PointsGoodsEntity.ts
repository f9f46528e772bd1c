import { integer, record, text } from '../../core/record';

/** What can be had for points. */
export class PointsGoodsEntity extends record({
  id: integer,
  name: text,
  logo: text,
  /** The price. */
  points: integer,
  /** 1 when the user can have it now, 0 when the points don't suffice. */
  isTake: integer,
}) {}
