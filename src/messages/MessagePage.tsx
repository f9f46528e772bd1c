import { observer } from 'mobx-react-lite';
import { type ComponentType, useState } from 'react';
import { LoginFirst } from '../account/LoginFirst';
import { User } from '../account/User';
import { numLimit } from '../core/text';
import { AssetImage } from '../kit/AssetImage';
import { Badge } from '../kit/Badge';
import type { CellProps } from '../kit/list/GroupedList';
import { PagedRows } from '../kit/list/PagedRows';
import { useLoad } from '../kit/list/useLoad';
import { useVisits } from '../kit/list/useVisits';
import { PageFrame } from '../kit/PageFrame';
import { Pager } from '../kit/tabs/Pager';
import { TabBar } from '../kit/tabs/TabBar';
import { useTabs } from '../kit/tabs/useTabs';
import { onEvent } from '../platform/analytics';
import { Inbox } from './Inbox';
import { InboxContext } from './InboxContext';
import { InteractionCell } from './InteractionCell';
import { LetterCell } from './LetterCell';
import { LoadingMessages } from './LoadingMessages';
import type { Message } from './MessageEntity';
import { interactionCalls, letterCalls } from './messageCalls';
import { unread } from './unread';

const report = (znx: number) => onEvent('znx', { znx });

function openInboxes() {
  report(1);
  return {
    letters: new Inbox(letterCalls, unread.letters),
    interactions: new Inbox(interactionCalls, unread.interactions),
  };
}

/** The letters of the service, and what others have said and done about what the user has written. */
export default observer(function MessagePage() {
  const tabs = useTabs();
  const [{ letters, interactions }] = useState(openInboxes);
  const shown = tabs.index ? interactions : letters;
  useLoad(unread.letters, unread.interactions);
  // The bell may have counted long ago.
  useVisits(unread.letters, unread.interactions);

  const label = (name: string, { unreadCount }: Pick<Inbox<Message>, 'unreadCount'>) => (
    <Badge key={name} text={unreadCount > 0 ? numLimit(unreadCount) : null}>
      {/* The badge stands beside the name, also "99+". */}
      <span className="px-12">{name}</span>
    </Badge>
  );
  return (
    <PageFrame
      title={
        <TabBar
          labels={[label('系统通知', letters), label('互动', interactions)]}
          {...tabs}
          onIndex={tapped => {
            report(tapped + 1);
            tabs.onIndex(tapped);
          }}
          tabClass="px-4"
        />
      }
      actions={
        User.isLogin && (
          <button type="button" aria-label="全部已读" className="p-10" onClick={() => void shown.clear()}>
            <AssetImage name="msg_clear_all.png" width={20} />
          </button>
        )
      }
    >
      <Pager {...tabs}>
        <Messages key="letters" inbox={letters} cell={LetterCell} empty="暂无系统通知" />
        <Messages key="interactions" inbox={interactions} cell={InteractionCell} empty="暂无互动消息" />
      </Pager>
    </PageFrame>
  );
});

interface MessagesProps<T extends Message> {
  inbox: Inbox<T>;
  cell: ComponentType<CellProps<T>>;
  empty: string;
}

const Messages = <T extends Message>({ inbox, cell, empty }: MessagesProps<T>) => (
  <LoginFirst>
    <InboxContext value={inbox as unknown as Inbox<never>}>
      <PagedRows list={inbox.list} cell={cell} empty={empty} loadingView={<LoadingMessages />} onRefresh={null} />
    </InboxContext>
  </LoginFirst>
);
