import { addHours } from 'date-fns';
import { User } from '../../account/User';
import { toInt } from '../../core/text';
import { basketball } from '../../sport/Sport';
import { type BbDetailHeadInfoEntity, statuses } from './BbDetailHeadInfoEntity';
import type { DetailSport } from './DetailSport';
import { LqDetailApi } from './LqDetailApi';
import { LqDetailHeader } from './LqDetailHeader';
import { LqDetailTitle, LqFoldedTitle } from './LqDetailTitle';
import { showsOdds } from './showsOdds';

export const basketballDetail: DetailSport<BbDetailHeadInfoEntity> = {
  ...basketball,
  getHead: (id, how) => LqDetailApi.lqMatchDetailHead(id, how),
  tabs: [
    { title: '赛况', has: head => head.live, load: () => import('../live/LqLiveView'), event: 4 },
    { title: '伤禁', has: head => head.injure, load: () => import('../statistics/LqLineupView'), event: 0 },
    { title: '统计', has: head => head.lineup, load: () => import('../statistics/LqLineupView'), event: 0 },
    { title: '数据', has: head => head.data, load: () => import('../analysis/LqAnalysisView'), event: 6 },
    { title: '方案', has: head => head.plan, load: () => import('../plans/MatchPlansView'), event: 7 },
    { title: '情报', has: head => head.info, load: () => import('../remark/LqIntelligenceView'), event: 8 },
    { title: '指数', has: head => head.odds && showsOdds(), load: () => import('../odds/LqOddsView'), event: 9 },
  ],
  firstTab: ({ statusId, planCnt }) => (statusId !== statuses.notStarted ? '统计' : planCnt ? '方案' : '数据'),
  keepsFirstTab: true,
  isOpen: head => !head || head.isInPlay || (head.statusId === statuses.notStarted && isDue(head)),

  teamsOf: head => ({
    home: { name: head?.homeTeamName ?? '', logo: head?.homeTeamLogo ?? null },
    guest: { name: head?.awayTeamName ?? '', logo: head?.awayTeamLogo ?? null },
  }),
  sides: ['guest', 'home'],
  leagueOf: head => ({ id: toInt(head?.leagueId) ?? 0, name: head?.leagueName ?? '' }),

  hasVideo: ({ video }) => video === 1,
  videoTitle: head => `${head?.awayTeamName ?? ''}VS${head?.homeTeamName ?? ''}`,
  tellsOfOtherVideo: false,

  followed: User.basketballFocuses,
  starEvents: { follow: 11, unFollow: 1 },

  headerHeight: 210,
  Header: LqDetailHeader,
  Title: LqDetailTitle,
  FoldedTitle: LqFoldedTitle,
};

/** Whether it may begin by now. The clock of a phone may be behind. */
const isDue = ({ matchDateTime }: BbDetailHeadInfoEntity) =>
  matchDateTime !== null && matchDateTime <= addHours(new Date(), 1);
