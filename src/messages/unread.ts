import { Loaded } from '../core/Loaded';
import { userId } from '../server/LocalStore';
import { interactionCalls, letterCalls, type MessageCalls } from './messageCalls';

const countOf = ({ countUnread }: Pick<MessageCalls<never>, 'countUnread'>) =>
  new Loaded(async how => (userId() ? countUnread(how) : 0), { personal: true });

/** How many messages of each kind the user has not read. Whoever shows them renews them, and all see the answer. */
export const unread = { letters: countOf(letterCalls), interactions: countOf(interactionCalls) };
