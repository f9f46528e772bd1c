import { integer, record, text } from '../core/record';

/** Something that happened in a football match. */
export class ZqMatchEventEntity extends record({
  allScore: text,
  eventTime: text,
  halfScore: text,
  isHome: integer,
  kind: integer,
  kindName: text,
  matchId: integer,
  overTime: text,
  /** Of a substitution both names, the one who comes on after "↑" and the one who goes off after "↓". */
  playerCh: text,
  playerId: text,
  playerId2: text,
  source: integer,
}) {}
