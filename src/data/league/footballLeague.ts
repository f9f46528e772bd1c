import { football } from '../../sport/Sport';
import { LeagueApi } from './LeagueApi';
import type { LeagueSport } from './LeagueSport';
import { FootballStage } from './standings/FootballStage';
import type { ZqLeagueStageEntity } from './standings/ZqLeaguePointsEntity';
import { footballPlayers, teamStats } from './statistics/rankings';

export const footballLeague: LeagueSport<ZqLeagueStageEntity> = {
  ...football,
  hasTransfers: true,

  getPoints: LeagueApi.getZqPoints,
  Stage: FootballStage,

  getSchedule: LeagueApi.getZqSchedule,
  headingHeight: 36,
  unmarkedRound: 'last',
  findsRound: true,

  players: footballPlayers,
  teams: teamStats(football),

  matchEvent: 'sjpd_sc_djdcbs',
};
