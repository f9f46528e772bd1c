import { readTimeOrNull } from '../core/DateFormatUtils';
import { integer, listOf, type Reader, record, text, truth } from '../core/record';
import { breakable } from '../kit/breakable';
import { OddsValueEntity } from '../matches/odds/OddsValueEntity';

const html: Reader<string> = (value, key) => breakable(text(value, key));

class SecretOddsEntity extends record({
  firstOdds: listOf(OddsValueEntity),
  realOdds: listOf(OddsValueEntity),
}) {}

/** An overseas report on a match. */
export class SecretInfoEntity extends record({
  away: text,
  /** Whether the user may read it. */
  canRead: truth,
  content: html,
  dcNo: text,
  /** From when on it is free. */
  freeTime: text,
  home: text,
  image: text,
  jcNo: text,
  leagueName: text,
  matchId: integer,
  matchTime: text,
  publishTime: text,
  sfcNo: text,
  sportsId: integer,
  tag: text,
  timeShow: text,
  title: text,
  status: integer,
  odds: SecretOddsEntity,
}) {
  /** There may be several on a match. */
  get id() {
    return `${this.matchId} ${this.publishTime}`;
  }

  /** The opening odds; null when the report has no odds at all. */
  get firstOdds() {
    return this.odds && (this.odds.firstOdds ?? []);
  }

  get realOdds() {
    return this.odds && (this.odds.realOdds ?? []);
  }

  /** Whether it becomes free before the match begins. */
  get isFreeForNow() {
    const [kickOff, free] = [readTimeOrNull(this.matchTime), readTimeOrNull(this.freeTime)];
    return this.publishTime !== null && kickOff !== null && free !== null && kickOff > free;
  }
}
