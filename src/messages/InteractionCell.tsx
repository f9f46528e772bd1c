import type { CellProps } from '../kit/list/GroupedList';
import { NetworkImage } from '../kit/NetworkImage';
import { MessageCard } from './MessageCard';
import type { InteractMsgEntity } from './MessageEntity';

export const InteractionCell = ({ row }: CellProps<InteractMsgEntity>) => (
  <MessageCard message={row}>
    <span className="flex items-start gap-10 pr-10">
      <NetworkImage src={row.eventUserLogo} className="size-40 rounded-full" />
      <span className="min-w-0 flex-1 wrap-anywhere">
        <span className="block text-14 text-faint">
          <b className="font-medium text-ink">{row.eventUserName}</b> {row.typeContent}
        </span>
        {row.eventContent?.trim() && <span className="mt-4 line-clamp-2 text-14">{row.eventContent}</span>}
        <span className="mt-6 block text-12 text-faint">{row.eventTime}</span>
      </span>
      <span className="size-60 shrink-0 rounded-4 bg-ground p-6 text-11 text-faint leading-16">
        <span className="line-clamp-3 wrap-anywhere">{row.originContent}</span>
      </span>
    </span>
  </MessageCard>
);
