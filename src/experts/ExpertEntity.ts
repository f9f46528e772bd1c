import { integer, named, record, text } from '../core/record';

/** An expert in the list of all. */
export class ExpertEntity extends record({
  id: named('expertId', text),
  expertLogo: text,
  expertName: text,
  firstTag: text,
  secondTag: text,
  isFocus: integer,
}) {}
