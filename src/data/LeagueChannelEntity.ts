import { integer, listOf, real, record, text } from '../core/record';

/** A league of the data centre, with its seasons. */
export class LeagueChannelEntity extends record({
  area: text,
  country: text,
  endTime: text,
  hot: integer,
  leagueId: integer,
  leagueLogo: text,
  leagueName: text,
  level: integer,
  nameChs: text,
  nameEn: text,
  /** How much of the current season is over, in percent. */
  progress: real,
  rule: text,
  /** The number of each season in `seasonList`, as text. */
  seasonIdList: listOf(text),
  seasonList: listOf(text),
  seasons: text,
  seasonsId: text,
  sourceLeagueId: integer,
  startTime: text,
  /** 1 if its transfers are known. */
  transfer: integer,
  type: integer,
  weight: integer,
  /** 1 if the user follows it. */
  isFocus: integer,
}) {}
