import type { CellProps } from '../kit/list/GroupedList';
import { MessageCard } from './MessageCard';
import type { SystemMsgEntity } from './MessageEntity';

export const LetterCell = ({ row }: CellProps<SystemMsgEntity>) => (
  <MessageCard message={row}>
    <span className="block truncate pr-10 font-medium text-15">{row.title}</span>
    <span className="mt-6 block whitespace-pre-line text-13 text-sub wrap-anywhere">{row.content}</span>
    <span className="mt-8 block text-12 text-faint">{row.publishTime}</span>
  </MessageCard>
);
