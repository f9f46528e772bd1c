import { pageOf } from '../core/readRows';
import { integer, record, text } from '../core/record';

/** An expert in the list of all. */
export class ExpertEntity extends record({
  expertId: text,
  expertLogo: text,
  expertName: text,
  firstTag: text,
  secondTag: text,
  isFocus: integer,
}) {
  get id() {
    return this.expertId;
  }
}

export const ExpertPageEntity = pageOf(ExpertEntity);
