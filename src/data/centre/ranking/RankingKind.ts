import type { Failure } from '../../../core/Failure';
import type { How } from '../../../core/Load';
import { DataCentreApi } from '../DataCentreApi';
import type { Rank } from './RankEntity';

type Rows<T> = Promise<readonly T[] | Failure>;

/** A world ranking, and what it can be limited to. */
export interface RankingKind {
  title: string;
  /** Heads the names. */
  heading: string;
  genders: readonly string[];
  regions: readonly string[];
  getMonths(gender: number, how: How): Rows<{ readonly rankMonth: string | null }>;
  getRows(gender: number, region: number, month: string | null, how: How): Rows<Rank>;
}

const clubs = 3;

export const clubRanking: RankingKind = {
  title: 'FIFA俱乐部',
  heading: '球队',
  genders: [],
  regions: [],
  getMonths: (_, how) => DataCentreApi.getZqRankMonth(clubs, how),
  getRows: (_gender, _region, month, how) => DataCentreApi.getZqRank(clubs, month, '', how),
};

const footballRegions = ['世界', '亚洲', '欧洲', '南美洲', '中北美洲', '大洋洲', '非洲'];

export const footballNations: RankingKind = {
  title: 'FIFA国家队',
  heading: '国家/地区',
  genders: ['男足', '女足'],
  regions: footballRegions,
  getMonths: (gender, how) => DataCentreApi.getZqRankMonth(gender + 1, how),
  getRows: (gender, region, month, how) =>
    DataCentreApi.getZqRank(gender + 1, month, region ? footballRegions[region]! : '', how),
};

/** As the server numbers them. */
const basketballRegions = { 世界: 0, 亚洲: 4, 欧洲: 2, 美洲: 3, 非洲: 6 };

export const basketballNations: RankingKind = {
  title: 'FIBA国家队',
  heading: '国家/地区',
  genders: ['男篮', '女篮'],
  regions: Object.keys(basketballRegions),
  getMonths: (gender, how) => DataCentreApi.getLqRankMonth(gender + 1, how),
  getRows: (gender, region, month, how) =>
    DataCentreApi.getLqRank(gender + 1, month, Object.values(basketballRegions)[region]!, how),
};
