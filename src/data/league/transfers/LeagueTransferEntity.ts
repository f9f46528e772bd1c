import { integer, listOf, named, record, text } from '../../../core/record';

/** A time of the year in which players change their team. */
export class Periods extends record({ key: integer, value: text }) {}

export class Teams extends record({
  leagueId: integer,
  nameChs: text,
  teamVtlId: integer,
  teamId: integer,
  rank: integer,
  season: text,
}) {}

/** A player who goes from one team to another. */
export class Transfers extends record({
  id: named('playerId', integer),
  transferPeriod: text,
  transferTime: text,
  /** Of the contract. */
  endTime: text,
  fromTeamCn: text,
  fromTeamId: integer,
  toTeamCn: text,
  toTeamId: integer,
  transferTypeCn: text,
  /** In ten thousand pounds. */
  money: text,
  birthday: text,
  age: integer,
  countryCn: text,
  /** In centimetres, and in kilograms. */
  height: text,
  weight: text,
  nameChs: text,
  nameEn: text,
  photo: text,
  positionCn: text,
}) {}

/** The transfers of a season. */
export class LeagueTransferEntity extends record({
  periods: listOf(Periods),
  teams: listOf(Teams),
  transfers: listOf(Transfers),
}) {}
