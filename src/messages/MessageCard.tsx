import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { useInbox } from './InboxContext';
import type { Message } from './MessageEntity';

/** A message that leads somewhere, with a dot until it has been read. */
export const MessageCard = observer(({ message, children }: { message: Message; children: ReactNode }) => {
  const inbox = useInbox();
  return (
    <button
      type="button"
      className="card relative mx-8 mt-8 block w-[calc(100%-16px)] p-12 text-left"
      onClick={() => inbox.open(message)}
    >
      {children}
      {inbox.isUnread(message) && (
        <i role="img" aria-label="未读" className="absolute top-8 right-8 size-6 rounded-full bg-brand" />
      )}
    </button>
  );
});
