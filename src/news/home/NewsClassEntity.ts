import { integer, record, text } from '../../core/record';

/** A news class, which users call a channel. Its id is the key of all that belongs to it. */
export class NewsClassEntity extends record({
  id: text,
  name: text,
  status: integer,
  categoryId: integer,
  createTime: text,
  sort: integer,
  /** 1 for a class that everybody has, always in its place; 0 for one to be chosen. */
  fixed: integer,
}) {}
