import { importantEventId } from '../../matches/ZqMatchEventIcons';
import type { ZqMatchEventEntity } from '../ZqMatchEventEntity';

/** The end of a half, and that of the match. */
export const marks = { half: 53, end: 5 };

const goals = [1, 7, 8];
const isMark = (kind: number | null) => kind === marks.half || kind === marks.end;

/** A line of the timeline. A substitution makes two: 110 for who comes on, 111 for who goes off. */
export interface MatchEventRow {
  kind: number;
  isHome: boolean;
  text: string;
}

/** What happened in one minute, or a mark, which stands alone. */
export interface EventGroup {
  mark: number | null;
  /** The minute, or what the mark says. */
  time: string;
  rows: MatchEventRow[];
}

/** The events that the timeline draws, in the server's order: those of one minute that follow each other together. */
export function groupEvents(events: readonly ZqMatchEventEntity[], goalsOnly = false) {
  const groups: EventGroup[] = [];
  for (const event of events) {
    const { kind, eventTime } = event;
    if (!importantEventId.includes(kind ?? 0) || (goalsOnly && !goals.includes(kind!) && !isMark(kind))) continue;
    const last = groups.at(-1);
    if (isMark(kind)) {
      groups.push({ mark: kind, time: eventTime ?? event.halfScore ?? event.allScore ?? '', rows: [] });
    } else if (last && last.mark === null && last.time === (eventTime ?? '')) {
      last.rows.push(...rowsOf(event));
    } else {
      groups.push({ mark: null, time: eventTime ?? '', rows: rowsOf(event) });
    }
  }
  return groups;
}

function rowsOf({ kind, isHome, playerCh }: ZqMatchEventEntity): MatchEventRow[] {
  const side = (isHome ?? 0) > 0;
  if (kind !== 11) return [{ kind: kind!, isHome: side, text: playerCh ?? '' }];
  const names = (playerCh ?? '').split(/[↑↓]/).filter(Boolean);
  return [
    { kind: 110, isHome: side, text: names[0] ?? '' },
    { kind: 111, isHome: side, text: names.at(-1) ?? '' },
  ];
}
