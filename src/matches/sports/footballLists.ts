import { User } from '../../account/User';
import { container } from '../../core/Container';
import { football } from '../../sport/Sport';
import { MatchApi } from '../MatchApi';
import type { ZqListEntity } from '../ZqListEntity';
import type { MatchSport } from './MatchSport';

export const footballLists: MatchSport = {
  ...football,
  calls: MatchApi.football,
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
