import { rowsOf } from '../../core/readRows';
import { integer, listOf, record, text } from '../../core/record';
import { stored } from '../../platform/stored';
import { userId } from '../../server/LocalStore';

/** A comment that was sent and has had no reply. */
class SentComment extends record({
  /** Who says what, and about what. */
  what: text,
  /** The ids of the user's comments that said the same before. */
  twins: listOf(integer),
}) {}

const device = stored({ sentComments: rowsOf(SentComment) });

const keyOf = (what: string) => `${userId()} ${what}`;

/** The device remembers these comments: the app may end before it is known whether they have arrived. */
export const sentComments = {
  /** The ids of the comments that said the same before; nothing for what was not sent. */
  find: (what: string) => device.sentComments?.find(comment => comment.what === keyOf(what))?.twins,

  add(what: string, twins: readonly number[]) {
    sentComments.remove(what);
    device.sentComments = [...(device.sentComments ?? []), new SentComment({ what: keyOf(what), twins })];
  },

  remove(what: string) {
    device.sentComments = (device.sentComments ?? []).filter(comment => comment.what !== keyOf(what));
  },
};
