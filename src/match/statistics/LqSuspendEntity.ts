import { integer, listOf, record, text } from '../../core/record';

/** A basketball player who is injured or suspended. */
export class LqInjuredPlayerEntity extends record({
  playerId: integer,
  playerName: text,
  position: text,
  reason: text,
  shirtNumber: text,
  teamType: integer,
  type: integer,
}) {
  get cause() {
    return causes[this.type ?? 0] ?? null;
  }
}

const causes = [null, 'injured', 'suspended', 'suspended'] as const;

export class LqSuspendEntity extends record({
  awayTeamInfo: listOf(LqInjuredPlayerEntity),
  homeTeamInfo: listOf(LqInjuredPlayerEntity),
}) {
  get isEmpty() {
    return !this.awayTeamInfo?.length && !this.homeTeamInfo?.length;
  }
}
