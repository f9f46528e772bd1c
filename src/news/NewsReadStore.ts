import { action, observable } from 'mobx';
import { whenWriterChanges } from '../account/whenWriterChanges';
import { formatedString } from '../core/DateFormatUtils';
import { toInt } from '../core/text';

/** When each article was read, the newest time first, as long as the app runs. */
const reads = observable.map<string, readonly string[]>();

// The next user has read none of them, and the server must not hear that they have.
whenWriterChanges(() => reads.clear(), new AbortController().signal);

/** The articles that the user has opened. */
export const NewsReadStore = {
  readNews: action((id: string) => {
    // An absent id that was written as a text.
    if (!id || id === 'null') return;
    reads.set(id, [formatedString(new Date()), ...(reads.get(id) ?? [])]);
  }),

  hasReadedNews: (id: string) => reads.has(id),

  /** In the order in which they were first read. */
  readedNews: () => [...reads.keys()].flatMap(id => toInt(id) ?? []),
};
