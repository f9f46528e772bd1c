import { basketball } from '../../sport/Sport';
import { TeamInfoTab } from './info/TeamInfoTab';
import type { LqTeamInfoEntity } from './LqTeamInfoEntity';
import { TeamScheduleTab } from './schedule/TeamScheduleTab';
import { LqTeamPlayerView } from './squad/LqTeamPlayerView';
import { LqTeamStatsView } from './statistics/LqTeamStatsView';
import { TeamApi } from './TeamApi';
import type { TeamSport } from './TeamSport';

const tabs = [
  { title: '资料', View: TeamInfoTab },
  { title: '赛程', View: TeamScheduleTab },
  { title: '统计', View: LqTeamStatsView },
  { title: '阵容', View: LqTeamPlayerView },
];
const nationTabs = tabs.filter(({ title }) => title !== '统计');

/** Parts of a season have smaller numbers than leagues. */
const lastPart = 10;

export const basketballTeam: TeamSport<LqTeamInfoEntity> = {
  ...basketball,
  getProfile: TeamApi.getlqTeamDetail,
  tabsOf: profile => (profile ? (profile.national === 1 ? nationTabs : tabs) : []),
  tellsFollow: false,
  followShowsMatches: true,
  headerClass: 'h-[calc(206px-env(safe-area-inset-top))] pt-[calc(52px-env(safe-area-inset-top))]',
  cardClass: 'mx-12 mt-10',

  getYears: TeamApi.getLqTeamScheduleYear,
  getSchedule: TeamApi.getLqTeamSchedule,
  beginsNow: false,
  fits: (match, { id }, profile) =>
    (profile?.national !== 1 && (id ?? 0) <= lastPart ? match.kind : match.leagueId) === id,
  scoreClass: 'w-66',
};
