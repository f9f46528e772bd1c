import { pages } from '../../core/pages';
import { LeagueApi } from './LeagueApi';
import type { LeagueSport } from './LeagueSport';
import { FootballStage } from './standings/FootballStage';
import type { ZqLeagueStageEntity } from './standings/ZqLeaguePointsEntity';
import { footballPlayers, teamStats } from './statistics/rankings';

const openTeam = (id: number | null) => void pages.push('/soccer/teamDetail', { args: id });

export const footballLeague: LeagueSport<ZqLeagueStageEntity> = {
  index: 0,
  recent: 'zqRecent',
  hasTransfers: true,

  getPoints: LeagueApi.getZqPoints,
  Stage: FootballStage,

  getSchedule: LeagueApi.getZqSchedule,
  headingHeight: 36,
  unmarkedRound: 'last',
  findsRound: true,

  players: footballPlayers,
  teams: teamStats(0, openTeam),

  openMatch: id => void pages.push('/soccer/detail', { args: id }),
  openTeam,
  matchEvent: 'sjpd_sc_djdcbs',
};
