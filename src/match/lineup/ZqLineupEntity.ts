import { integer, listOf, object, type Reader, real, record, text } from '../../core/record';
import { hasValue } from '../../core/text';
import { ZqMatchEventEntity } from '../ZqMatchEventEntity';

/** A player in the starting list or on the bench. */
export class ZqLineupPlayerEntity extends record({
  birthday: text,
  currentScore: text,
  insideIndex: integer,
  kind: integer,
  kindName: text,
  nameCn: text,
  nameEn: text,
  number: text,
  playerId: text,
  playerLogo: text,
  position: text,
  positionName: text,
  rating: text,
  teamSourceId: integer,
  worth: real,
}) {
  get name() {
    return this.nameCn ?? this.nameEn ?? '';
  }

  get hasRating() {
    return hasValue(this.rating) && this.rating !== '0.00';
  }
}

const suspended = [0, 1, 2];
const unmarked = 99;

/** A player who is injured or suspended. */
export class ZqInjuredPlayerEntity extends record({
  kind: integer,
  kindName: text,
  matchId: integer,
  nameChs: text,
  number: text,
  photo: text,
  playerId: integer,
  playerVtlId: integer,
  reason: text,
  position: text,
  source: integer,
  teamId: integer,
}) {
  get cause() {
    if (this.kind === unmarked) return null;
    return suspended.includes(this.kind ?? -1) ? 'suspended' : 'injured';
  }
}

/** Who plays for both sides of a match, or played for them in the last match of each. */
export class ZqLineupEntity extends record({
  /** The players of each line from the back, such as "433". */
  guestArray: text,
  guestBackup: listOf(ZqLineupPlayerEntity),
  /** The goalkeeper, then line by line. */
  guestLineup: listOf(ZqLineupPlayerEntity),
  guestSuspend: listOf(ZqInjuredPlayerEntity),
  guestEvents: listOf(ZqMatchEventEntity),
  homeArray: text,
  homeBackup: listOf(ZqLineupPlayerEntity),
  homeLineup: listOf(ZqLineupPlayerEntity),
  homeSuspend: listOf(ZqInjuredPlayerEntity),
  homeEvents: listOf(ZqMatchEventEntity),
  matchId: integer,
  source: integer,
  guestAverageAge: integer,
  guestCoachName: text,
  /** In ten thousand pounds. */
  guestSumWorth: text,
  homeAverageAge: integer,
  homeCoachName: text,
  /** The match that the home side's players are from. */
  homeVtlMatchId: integer,
  homeSumWorth: text,
  homeLastMatcher: text,
  homeLastMatcherScore: integer,
  homeLastScore: integer,
  homeUmpire: text,
  guestVtlMatchId: integer,
  guestLastMatcher: text,
  guestLastMatcherScore: integer,
  guestLastScore: integer,
  guestUmpire: text,
  locationCn: text,
  temp: text,
  weatherCn: text,
}) {
  /** Whether it tells of the last match of each side. */
  isPrevious = false;
}

/** Who played in the last match of each side, if the server tells, and who plays in this one. */
type Lineups = readonly [previous: ZqLineupEntity | null, current: ZqLineupEntity];

export const lineups: Reader<Lineups> = (value, key) => {
  const { prevMessage } = object(value, key);
  const previous = prevMessage == null ? null : new ZqLineupEntity(prevMessage);
  if (previous) previous.isPrevious = true;
  return [previous, new ZqLineupEntity(value)];
};
