import { integer, record, text } from '../../core/record';

/** Points that have come or gone. */
export class PointsRecordEntity extends record({
  createTime: text,
  message: text,
  /** How many, without a sign. */
  points: integer,
  /** 1 when they have come. */
  sign: integer,
  type: integer,
  /** What they belong to. */
  otherId: text,
}) {
  /** The server gives none: this tells a record from the others. */
  get id() {
    return [this.createTime, this.type, this.otherId, this.message, this.sign, this.points].join(' ');
  }
}
