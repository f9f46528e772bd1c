import { football } from '../../sport/Sport';
import { TeamInfoTab } from './info/TeamInfoTab';
import { TeamScheduleTab } from './schedule/TeamScheduleTab';
import { ZqTeamLineupView } from './squad/ZqTeamLineupView';
import { TeamApi } from './TeamApi';
import type { TeamSport } from './TeamSport';
import type { ZqTeamInfoEntity } from './ZqTeamInfoEntity';

const tabs = [
  { title: '资料', View: TeamInfoTab },
  { title: '赛程', View: TeamScheduleTab },
  { title: '阵容', View: ZqTeamLineupView },
];

export const footballTeam: TeamSport<ZqTeamInfoEntity> = {
  ...football,
  getProfile: TeamApi.getZqTeamDetail,
  tabsOf: () => tabs,
  tellsFollow: true,
  followShowsMatches: false,
  headerClass: 'pt-12 pb-20',
  cardClass: 'mx-8 mt-8',

  getYears: TeamApi.getZqTeamScheduleYear,
  getSchedule: TeamApi.getZqTeamSchedule,
  beginsNow: true,
  fits: (match, filter) => match.leagueId === filter.id,
  scoreClass: 'w-50',
};
