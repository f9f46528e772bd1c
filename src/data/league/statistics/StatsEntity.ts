import type { Marked } from '../../../core/markRows';
import { rowsOf } from '../../../core/readRows';
import { integer, listOf, record, type Type, text } from '../../../core/record';

/** Something by which teams or players are ranked. */
export class StatOptionEntity extends record({ key: integer, value: text }) {}

export class LeagueTeamStatsRowEntity extends record({
  /** The place in the ranking. */
  index: text,
  teamName: text,
  teamLogo: text,
  home: integer,
  values: listOf(text),
  vtlTeamId: integer,
}) {}

export class ZqLeaguePlayerStatsRowEntity extends record({
  index: text,
  playerLogo: text,
  playerName: text,
  playerPosition: text,
  teamLogo: text,
  teamName: text,
  values: listOf(text),
}) {}

export class LqLeaguePlayerStatsRowEntity extends record({
  index: text,
  playerAssists: text,
  playerLogo: text,
  playerName: text,
  playerPosition: text,
  playerRebounds: text,
  playerPoints: text,
  values: listOf(text),
}) {}

/** The rows of a ranking over all matches, over those at home and over those away. */
const splitOf = <Row extends Marked>(type: Type<Row>) =>
  record({ all: rowsOf(type), home: rowsOf(type), guest: rowsOf(type) });

class TeamStatsSplitEntity extends splitOf(LeagueTeamStatsRowEntity) {}
class PlayerStatsSplitEntity extends splitOf(ZqLeaguePlayerStatsRowEntity) {}
class LqPlayerStatsSplitEntity extends splitOf(LqLeaguePlayerStatsRowEntity) {}

/** The teams of a league by one of their figures, whose names stand in `header`. */
export class LeagueTeamStatsEntity extends record({ header: listOf(text), data: TeamStatsSplitEntity }) {}

/** The same with its players. */
export class LeaguePlayerStatsEntity extends record({ header: listOf(text), data: PlayerStatsSplitEntity }) {}
export class LqLeaguePlayerStatsEntity extends record({ header: listOf(text), data: LqPlayerStatsSplitEntity }) {}
