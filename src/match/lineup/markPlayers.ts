import type { ZqMatchEventEntity } from '../ZqMatchEventEntity';

/** What a player did in a match: of each sort the last event, by the kind of its icon. */
export interface PlayerMarks {
  /** Came on (110) or went off (111). */
  change?: number;
  /** When. */
  minute?: string;
  card?: number;
  goal?: number;
  corner?: number;
}

const [on, off] = [110, 111];
const corner = 37;

const sorts: Readonly<Record<number, PlayerMarks>> = {
  1: { goal: 1 },
  2: { card: 2 },
  3: { card: 3 },
  7: { goal: 7 },
  8: { goal: 8 },
  9: { card: 9 },
  49: { corner },
};
const substitution = 11;

/** What each player did, by his id. Whoever is named in any event has taken part. */
export function markPlayers(events: readonly ZqMatchEventEntity[]): ReadonlyMap<string, PlayerMarks> {
  const players = new Map<string, PlayerMarks>();
  const mark = (id: string | null, marks: PlayerMarks = {}) => {
    if (id !== null) players.set(id, { ...players.get(id), ...marks });
  };
  for (const { kind, playerId, playerId2, eventTime } of events) {
    // Shorter ids stand for nobody.
    const other = playerId2 !== null && playerId2.length > 2 ? playerId2 : null;
    const isChange = kind === substitution;
    const minute = eventTime?.trim() ?? '';
    mark(playerId, isChange ? { change: on, minute } : sorts[kind ?? 0]);
    mark(other, isChange ? { change: off, minute } : {});
  }
  return players;
}
