import { User } from '../../account/User';
import { AppConfig } from '../../resources/AppConfig';
import { football } from '../../sport/Sport';
import type { DetailSport } from './DetailSport';
import type { MatchInfoEntity } from './MatchInfoEntity';
import { showsOdds } from './showsOdds';
import { ZqDetailApi } from './ZqDetailApi';
import { ZqDetailHeader } from './ZqDetailHeader';
import { ZqDetailTitle, ZqFoldedTitle } from './ZqDetailTitle';

export const footballDetail: DetailSport<MatchInfoEntity> = {
  ...football,
  getHead: (id, how) => ZqDetailApi.getZqMatchInfo(id, how),
  tabs: [
    { title: '赛况', has: head => head.live, load: () => import('../live/ZqLiveTabView'), event: 4 },
    { title: '阵容', has: head => head.lineup, load: () => import('../lineup/ZqLineupView'), event: 0 },
    { title: '伤禁', has: head => head.injure, load: () => import('../lineup/ZqInjuryView'), event: 0 },
    { title: '数据', has: head => head.data, load: () => import('../analysis/ZqAnalysisView'), event: 6 },
    { title: '方案', has: head => head.plan, load: () => import('../plans/MatchPlansView'), event: 7 },
    {
      title: '大数据',
      has: head => head.ai && AppConfig.current.showsTab(2),
      load: () => import('../ai/ZqAiView'),
      event: 10,
    },
    { title: '情报', has: head => head.info, load: () => import('../remark/ZqIntelligenceView'), event: 7 },
    { title: '指数', has: head => head.odds && showsOdds(), load: () => import('../odds/ZqOddsView'), event: 8 },
  ],
  firstTab: ({ state, planCnt }) => (state === 'notStart' ? (planCnt ? '方案' : '数据') : ''),
  keepsFirstTab: false,
  isOpen: () => true,

  teamsOf: head => ({
    home: { name: head?.baseInfo?.homeName ?? '', logo: head?.baseInfo?.homeLogo ?? null },
    guest: { name: head?.baseInfo?.guestName ?? '', logo: head?.baseInfo?.guestLogo ?? null },
  }),
  sides: ['home', 'guest'],
  leagueOf: head => ({ id: head?.baseInfo?.leagueId ?? 0, name: head?.baseInfo?.nameChsShort ?? '' }),

  hasVideo: ({ baseInfo }) => baseInfo?.video === 1,
  videoTitle: head => `${head?.baseInfo?.homeName ?? ''}VS${head?.baseInfo?.guestName ?? ''}`,
  tellsOfOtherVideo: true,

  followed: User.soccerFocuses,
  starEvents: { follow: 1, unFollow: 11 },

  headerHeight: 199,
  Header: ZqDetailHeader,
  Title: ZqDetailTitle,
  FoldedTitle: ZqFoldedTitle,
};
