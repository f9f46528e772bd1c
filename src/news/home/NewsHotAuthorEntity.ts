import { integer, record, text } from '../../core/record';

/** An author whom the news recommend. */
export class NewsHotAuthorEntity extends record({
  id: text,
  info: text,
  /** Greater than 0 for those who are hot. */
  infoHot: integer,
  logo: text,
  name: text,
}) {}
