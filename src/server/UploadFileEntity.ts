import { integer, record, text } from '../core/record';

/** A file that the server has taken in. */
export class UploadFileEntity extends record({
  createTime: text,
  creater: text,
  id: integer,
  name: text,
  path: text,
  type: text,
  /** Where it can be seen. */
  url: text,
}) {}
