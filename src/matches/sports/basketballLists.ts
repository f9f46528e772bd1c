import { User } from '../../account/User';
import { container } from '../../core/Container';
import { basketball } from '../../sport/Sport';
import type { LqListEntity } from '../LqListEntity';
import { MatchApi } from '../MatchApi';
import type { MatchSport } from './MatchSport';

export const basketballLists: MatchSport = {
  ...basketball,
  calls: MatchApi.basketball,
  followed: User.basketballFocuses,
  leagues: () => container.find('LeagueCacheService').lqLeagues,

  filterKinds: [
    { label: '全部' },
    { label: '热门', hot: true },
    { label: '竞篮', number: (match: LqListEntity) => match.jcNo || null },
  ],
  lotteryKind: 2,
  wholeLeagues: true,
  filterData: 'basketAllFilterData',

  shareFilter: 2104,
  reachesAll: ['hot', 'begin', 'schedule', 'end'],
  sharesDefault: ['schedule', 'end'],

  hotLists: 'match_head_lq',
  closedAds: 'matchLqAds',
  adKeys: {
    focus: 'match_lq_4',
    hot: 'match_lq_',
    all: 'match_lq_全部',
    begin: 'match_lq_赛中',
    schedule: 'match_lq_赛程',
    end: 'match_Lq_赛果',
  },

  event: 'bspdlq',
  starEvents: { follow: '1', unFollow: '0' },
  filterEvent: { id: 'lqsxy_sxan', first: 0 },
  configRoute: '/basketball/config',
  filterRoute: '/basketball/filter',
};
