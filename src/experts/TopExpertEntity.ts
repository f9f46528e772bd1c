import { integer, record, text } from '../core/record';

/** One of the experts that the server puts first in a sport. */
export class TopExpertEntity extends record({
  expertId: text,
  expertLogo: text,
  expertName: text,
  mn: text,
  redKeepHigh: text,
  expertInfo: text,
  hotLevel: integer,
  info: text,
  cnt: integer,
  liveId: integer,
  liveSportsId: integer,
  matchId: integer,
}) {}
