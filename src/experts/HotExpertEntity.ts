import { integer, object, real, record, text } from '../core/record';

/** An expert among the hot ones of a sport or league. */
export class HotExpertEntity extends record({
  hit: real,
  index: integer,
  isFocus: integer,
  isSale: integer,
  profit: integer,
  userId: text,
  userLogo: text,
  userName: text,
  value: text,
  cnt: integer,
  liveId: integer,
  liveSportsId: integer,
  matchId: integer,
  expertId: text,
}) {
  /** Reads one of a match's league, which comes under other names. */
  static fromJsonMatch(this: void, value: unknown) {
    const json = object(value, 'expert');
    return new HotExpertEntity({ ...json, userLogo: json.expertLogo, userName: json.expertName, value: json.tag });
  }
}
