import { integer, record, text } from '../../core/record';

/** One of the user's settings as the server keeps it. */
export class UserConfigEntity extends record({
  config: text,
  id: integer,
  type: integer,
  typeName: text,
  userId: text,
  time: integer,
}) {}
