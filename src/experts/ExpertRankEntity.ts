import { integer, named, record, text } from '../core/record';

/** An expert in a ranking, with the figure that they are ranked by. */
export class ExpertRankEntity extends record({
  index: integer,
  isFocus: integer,
  isSale: integer,
  id: named('userId', text),
  userLogo: text,
  userName: text,
  value: text,
}) {}
