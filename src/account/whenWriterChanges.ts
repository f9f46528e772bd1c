import { reaction } from 'mobx';
import { userId } from '../server/LocalStore';

/**
 * Runs when somebody else logs in over what a user has written: that is not for their eyes. Whoever has had to log in again
 * goes on with it, and so does a guest who logs in. The result tells who the writer is, also while nobody is logged in.
 */
export function whenWriterChanges(forget: () => void, signal: AbortSignal) {
  let writer = userId();
  reaction(
    userId,
    user => {
      if (!user) return;
      if (writer && writer !== user) forget();
      writer = user;
    },
    { signal },
  );
  return () => writer;
}
