import { User } from '../../account/User';
import { container } from '../../core/Container';
import { football } from '../../sport/Sport';
import type { ListState } from '../matchLists';
import type { ZqListEntity } from '../ZqListEntity';
import { ZqMatchApi } from '../ZqMatchApi';
import type { MatchSport } from './MatchSport';

type State = ListState<ZqListEntity>;

export const footballLists: MatchSport = {
  ...football,
  calls: {
    focus: (list: State) => ZqMatchApi.getZqMatchFocus(list),
    hot: (list: State, id) => ZqMatchApi.getZqHotList(id, list),
    all: (list: State) => ZqMatchApi.getZqAllList(list),
    begin: (list: State) => ZqMatchApi.getZqMatchBeginList(list),
    schedule: (list: State, day) => ZqMatchApi.getZqMatchScheduleList(day, list),
    end: (list: State, day) => ZqMatchApi.getZqMatchResultList(day, list),
  },
  followed: User.soccerFocuses,
  leagues: () => container.find('LeagueCacheService').zqLeagues,

  filterKinds: [
    { label: '全部' },
    { label: '竞足', number: (match: ZqListEntity) => match.jcMatchNo },
    { label: '单场', number: (match: ZqListEntity) => match.dcMatchNo },
    { label: '14场', number: (match: ZqListEntity) => match.sfcMatchNo },
  ],
  lotteryKind: 1,
  wholeLeagues: false,
  filterData: 'matchAllFilterData',

  shareFilter: 1107,
  reachesAll: ['hot'],
  sharesDefault: ['hot', 'all', 'schedule', 'end'],

  hotLists: 'match_head_zq',
  closedAds: 'matchZqAds',
  adKeys: {
    focus: 'match_zq_4',
    hot: 'match_zq_',
    all: 'match_zq_全部',
    begin: 'match_zq_赛中',
    schedule: 'match_zq_赛中',
    end: 'match_zq_赛果',
  },

  event: 'bspdzq',
  starEvents: { follow: '9', unFollow: '7' },
  filterEvent: { id: 'sxy_sxan', first: 1 },
  configRoute: '/soccer/config',
  filterRoute: '/soccer/filter',
};
