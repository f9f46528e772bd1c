import { integer, listOf, record, text } from '../../core/record';

/** What the alert of a live event shows. */
export class MatchTipEntity extends record({
  firstTag: text,
  footTeamName: text,
  footTeamScore: text,
  secTag: text,
  topTeamName: text,
  topTeamScore: text,
  /** 0: the home side has scored. */
  highLight: integer,
  matchVtlId: integer,
}) {}

/** A live event as the server sends it. */
export class WsEventEntity extends record({
  /** 8101 is a basketball result, 8201 a football goal, 8202 a red card. */
  eventType: integer,
  /** Nobody reads it, so whatever it holds is welcome. */
  scope: listOf((item: unknown) => item),
  status: integer,
  timestamp: integer,
  /** How many seconds the alert stays. */
  holdTime: integer,
  data: MatchTipEntity,
}) {}
