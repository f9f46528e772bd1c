import { sportOf } from '../match/bySport.ts';
import type { Published } from './News.ts';
import { newsTypes } from './Publication.ts';

/** What a news class lists, and what else its page shows. */
interface Channel {
  key: string;
  name: string;
  /** Stands first for everybody. */
  fixed?: boolean;
  /** Belongs to those who have chosen nothing. */
  isCommon?: boolean;
  has: (news: Published) => boolean;
  /** Whether it shows all that different experts say about one match. */
  repeats?: boolean;
  /** How many are pinned to the top. */
  pinned?: number;
  hotMatch?: boolean;
  hotExpert?: boolean;
}

const isOfSport = (sportsId: number) => (news: Published) => 'match' in news && sportOf(news.match) === sportsId;
const isOfType = (type: number) => (news: Published) => news.type === type;
const isReport = (news: Published) =>
  'match' in news && news.type === newsTypes.article && news.match.isOver(news.publishedAt);

/** The class whose page lists live rooms in place of news. */
const live: Channel = { key: 'app_live', name: '直播', fixed: true, has: () => false };

export const channels: readonly Channel[] = [
  {
    key: 'toutiao',
    name: '头条',
    fixed: true,
    // Of the many posts those of users, and some others.
    has: news => news.type !== newsTypes.post || !('match' in news) || news.match.fixture.number % 3 === 0,
    pinned: 2,
    hotMatch: true,
    hotExpert: true,
  },
  live,
  { key: 'zuqiu', name: '足球', isCommon: true, has: isOfSport(1), pinned: 1, hotMatch: true },
  { key: 'lanqiu', name: '篮球', isCommon: true, has: isOfSport(2), hotExpert: true },
  { key: 'shipin', name: '视频', isCommon: true, has: isOfType(newsTypes.video) },
  { key: 'shequ', name: '社区', isCommon: true, has: isOfType(newsTypes.post), repeats: true },
  { key: 'zhanbao', name: '战报', has: isReport },
  { key: 'qianzhan', name: '前瞻', has: news => news.type === newsTypes.article && !isReport(news) },
  {
    key: 'guonei',
    name: '国内赛场',
    has: news => 'match' in news && news.match.fixture.league.origin === 'home' && news.type !== newsTypes.post,
  },
  { key: 'huodong', name: '活动', has: () => false },
];

/** Collections of news open as pages of their own, and work like classes. */
const collections: readonly Channel[] = [
  {
    key: 'heji_jiaodian',
    name: '焦点战',
    has: news => 'match' in news && news.match.fixture.league.level === 'first' && news.type !== newsTypes.post,
  },
  { key: 'heji_shipin', name: '集锦', has: isOfType(newsTypes.video) },
  { key: 'heji_beisai', name: '杯赛之夜', has: news => 'match' in news && news.match.fixture.league.cup === true },
];

/** All lists of news. The id of each is its place here, counted from 1. */
export const lists = [...channels, ...collections];

export const findList = (id: number) => lists[id - 1];
