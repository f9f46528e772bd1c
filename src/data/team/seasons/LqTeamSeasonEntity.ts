import { integer, listOf, record, text } from '../../../core/record';

/** A part of a league's season for which there are figures. */
export class Scope extends record({ scopeId: integer, scopeName: text, stageId: integer, stageName: text }) {
  get label() {
    return `${this.scopeName ?? ''}${this.stageName ?? ''}`;
  }
}

export class LqTeamSeasonLeagueEntity extends record({ leagueId: integer, leagueName: text, scope: listOf(Scope) }) {}

/** A season of a basketball team, with the leagues in which it has played. */
export class LqTeamSeasonEntity extends record({
  /** Such as "2024" or "2023-2024". */
  seasonYear: text,
  seasonId: integer,
  leagueInfo: listOf(LqTeamSeasonLeagueEntity),
}) {}
