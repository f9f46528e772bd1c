import { integer } from '../core/record';
import { ask } from '../server/ask';

/** Nobody has asked for them: they show no toast. */
const unseen = { quiet: true };

export const MessageApi = {
  /** How many letters of the system the user has not read. */
  getSystemUnreadCount: () => ask('/info/info-user-letter-do/readCount', integer, undefined, unseen),

  /** The same of what other users have said or done. */
  getInterUnreadCount: () => ask('/info/info-user-interaction-do/readCount', integer, undefined, unseen),
};
