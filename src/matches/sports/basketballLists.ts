import { User } from '../../account/User';
import { container } from '../../core/Container';
import { basketball } from '../../sport/Sport';
import type { LqListEntity } from '../LqListEntity';
import { LqMatchApi } from '../LqMatchApi';
import type { ListState } from '../matchLists';
import type { MatchSport } from './MatchSport';

type State = ListState<LqListEntity>;

export const basketballLists: MatchSport = {
  ...basketball,
  calls: {
    focus: (list: State) => LqMatchApi.getLqFocusList(list),
    hot: (list: State, id) => LqMatchApi.getLqHotList(id, list),
    all: (list: State) => LqMatchApi.getLqAllList(list),
    begin: (list: State) => LqMatchApi.getLqBeginList(list),
    schedule: (list: State, day) => LqMatchApi.getLqNotBeginList(day, list),
    end: (list: State, day) => LqMatchApi.getLqResultList(day, list),
  },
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
