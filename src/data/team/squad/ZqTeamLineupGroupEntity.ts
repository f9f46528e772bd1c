import { integer, listOf, record, text } from '../../../core/record';

/** A member of a football team's squad. */
export class Player extends record({
  age: text,
  countryCn: text,
  number: text,
  photo: text,
  /** His position, or 主教练. */
  place: text,
  playerCn: text,
  playerId: integer,
  teamCn: text,
  /** 1 or 2 for those of a nation. */
  type: integer,
  /** In ten thousand pounds. */
  value: text,
}) {}

/** Those who play in one position. */
export class ZqTeamLineupGroupEntity extends record({ title: text, list: listOf(Player) }) {}
