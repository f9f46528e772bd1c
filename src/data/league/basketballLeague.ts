import { basketball } from '../../sport/Sport';
import { LeagueApi } from './LeagueApi';
import type { LeagueSport } from './LeagueSport';
import { BasketballStage } from './standings/BasketballStage';
import type { LqLeagueStageEntity } from './standings/LqLeaguePointsEntity';
import { basketballPlayers, teamStats } from './statistics/rankings';

export const basketballLeague: LeagueSport<LqLeagueStageEntity> = {
  ...basketball,
  hasTransfers: false,

  getPoints: LeagueApi.getLqPoints,
  Stage: BasketballStage,

  getSchedule: LeagueApi.getLqSchedule,
  headingHeight: 50,
  unmarkedRound: 'first',
  findsRound: false,

  players: basketballPlayers,
  teams: teamStats(basketball),
};
