import { integer, record, text } from '../../core/record';

/** What a basketball player has done in a match. */
export class LqPlayerTechnicEntity extends record({
  assists: integer,
  blocks: integer,
  defensiveRebounds: integer,
  fieldGoalsScored: integer,
  fieldGoalsTotal: integer,
  /** 0 marks a starter. */
  first: integer,
  bpm: text,
  freeThrowsScored: integer,
  freeThrowsTotal: integer,
  matchId: integer,
  minutesPlayed: text,
  playerName: text,
  offensiveRebounds: integer,
  personalFouls: integer,
  /** 0 marks who is on court. */
  played: integer,
  playerId: integer,
  points: integer,
  rebounds: integer,
  shirtNumber: integer,
  steals: integer,
  teamType: integer,
  threePointsScored: integer,
  threePointsTotal: integer,
  turnovers: integer,
}) {
  get isStarter() {
    return this.first === 0;
  }

  get isOnCourt() {
    return this.played === 0;
  }
}
