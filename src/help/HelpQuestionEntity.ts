import { integer, record, text } from '../core/record';

/** A question with its answer. */
export class HelpQuestionEntity extends record({
  /** HTML. */
  content: text,
  createTime: text,
  id: integer,
  open: integer,
  sort: integer,
  title: text,
  type: integer,
}) {}
