import { integer, named, record, text } from '../core/record';

/** An expert whom a search has found, by the id of their home page. */
export class SearchUserEntity extends record({ sportsId: integer, id: text, name: text, logo: text }) {}

/** A league or a team that a search has found. */
export class SearchLeagueTeamEntity extends record({ sportsId: integer, id: integer, name: text, logo: text }) {}

/** A match that a search has found, or that many look for. */
export class SearchMatchEntity extends record({
  sportsId: integer,
  id: named('matchId', integer),
  matchTime: text,
  leagueName: text,
  homeName: text,
  awayName: text,
  status: integer,
  homeScore: text,
  awayScore: text,
}) {
  get names() {
    return [this.homeName ?? '', this.awayName ?? ''] as const;
  }

  /** Null until both sides have one. */
  get score() {
    return this.homeScore === null || this.awayScore === null ? null : ` ${this.homeScore}:${this.awayScore} `;
  }
}
