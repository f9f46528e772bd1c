import { integer, record, text } from '../../core/record';

/** A player who leads his side in something. */
export class LqKeyPlayerEntity extends record({
  assists: integer,
  logo: text,
  playerName: text,
  playerId: integer,
  points: integer,
  rebounds: integer,
  shirtNumber: integer,
  teamType: integer,
}) {}

/** Who leads a side in what. */
export class LqKeyPlayersEntity extends record({
  assists: LqKeyPlayerEntity,
  points: LqKeyPlayerEntity,
  rebounds: LqKeyPlayerEntity,
}) {}

export class LqKeyDataEntity extends record({
  awayPlayerInfo: LqKeyPlayersEntity,
  homePlayerInfo: LqKeyPlayersEntity,
}) {
  /** The best of both sides in each category. */
  get rows() {
    return categories.map(([label, key]) => {
      const [away, home] = [this.awayPlayerInfo?.[key] ?? null, this.homePlayerInfo?.[key] ?? null];
      return { label, away, home, awayValue: away?.[key] ?? 0, homeValue: home?.[key] ?? 0 };
    });
  }

  get isEmpty() {
    return this.rows.every(({ awayValue, homeValue }) => awayValue === 0 && homeValue === 0);
  }
}

const categories = [
  ['得分', 'points'],
  ['篮板', 'rebounds'],
  ['助攻', 'assists'],
] as const;
