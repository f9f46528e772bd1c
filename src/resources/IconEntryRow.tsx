import { NetworkImage } from '../kit/NetworkImage';
import { onEvent } from '../platform/analytics';
import { followResource } from './followResource';
import type { ResourceEntity } from './ResourceEntity';

interface Props {
  items: readonly ResourceEntity[];
  /** The event that a tap reports, with the place of the entry. */
  eventId?: string;
}

/** A row of up to five pictures with titles that lead on. Four fill the row; fewer keep the places of five. */
export function IconEntryRow({ items, eventId }: Props) {
  const blanks = items.length === 4 ? 0 : Math.max(0, 5 - items.length);
  return (
    <div className={`hide-bar flex justify-between overflow-x-auto ${items.length === 4 ? 'px-20' : 'px-16'}`}>
      {items.map((item, i) => (
        <button
          key={item.id}
          type="button"
          className="flex w-60 min-w-50 flex-col items-center gap-4 text-12 text-sub"
          onClick={() => {
            if (eventId) onEvent(eventId, { [eventId]: i });
            void followResource(item);
          }}
        >
          {item.imgUrl ? (
            <NetworkImage src={item.imgUrl} className="size-50 round-sign" />
          ) : (
            <span className="size-50" />
          )}
          <span className="max-w-full truncate">{item.title}</span>
        </button>
      ))}
      {Array.from({ length: blanks }, (_, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: blanks are all the same
        <span key={i} className="w-60 min-w-50" />
      ))}
    </div>
  );
}
