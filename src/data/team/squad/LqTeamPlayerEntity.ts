import { integer, real, record, text } from '../../../core/record';

/** A player of a basketball team, with what he reaches in a match on average. */
export class LqTeamPlayerEntity extends record({
  teamVtlId: integer,
  scope: integer,
  points: real,
  freeThrowsAccuracy: text,
  threePointsAccuracy: text,
  fieldGoalsAccuracy: text,
  rebounds: real,
  assists: real,
  turnovers: real,
  steals: real,
  blocks: real,
  personalFouls: real,
  nameZhShort: text,
  logo: text,
  leagueCareerAge: integer,
  shirtNumber: integer,
  position: text,
}) {}
