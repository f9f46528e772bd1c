import { pages } from '../../core/pages';
import { LeagueApi } from './LeagueApi';
import type { LeagueSport } from './LeagueSport';
import { BasketballStage } from './standings/BasketballStage';
import type { LqLeagueStageEntity } from './standings/LqLeaguePointsEntity';
import { basketballPlayers, teamStats } from './statistics/rankings';

const openTeam = (id: number | null) => void pages.push('/basket/teamDetail', { args: id });

export const basketballLeague: LeagueSport<LqLeagueStageEntity> = {
  index: 1,
  recent: 'lqRecent',
  hasTransfers: false,

  getPoints: LeagueApi.getLqPoints,
  Stage: BasketballStage,

  getSchedule: LeagueApi.getLqSchedule,
  headingHeight: 50,
  unmarkedRound: 'first',
  findsRound: false,

  players: basketballPlayers,
  teams: teamStats(1, openTeam),

  openMatch: id => void pages.push('/basket/detail', { args: id }),
  openTeam,
};
