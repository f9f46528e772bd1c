import { createContext, useContext } from 'react';
import type { Inbox } from './Inbox';
import type { Message } from './MessageEntity';

/** Where the cells of a list find the messages that they belong to. */
export const InboxContext = createContext<Inbox<never> | null>(null);

export const useInbox = <T extends Message>() => useContext(InboxContext) as unknown as Inbox<T>;
