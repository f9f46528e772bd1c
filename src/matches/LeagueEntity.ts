import { integer, listOf, record, text } from '../core/record';

/** A league of a filter. */
export class LeagueEntity extends record({ leagueId: integer, leagueName: text, hot: integer }) {
  selected = true;
  count = 0;
}

/** The hot and the first-level leagues of a sport. */
export class LeagueListEntity extends record({ hotList: listOf(LeagueEntity), level1List: listOf(LeagueEntity) }) {}
