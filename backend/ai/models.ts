import type { Sign } from '../pictures/sign.ts';

/** What a model costs for some days. */
export interface Price {
  id: number;
  days: number;
  price: number;
  tag: string | null;
  content: string | null;
}

export interface Model {
  /** Its number, by which orders and prices name it. */
  type: number;
  /** What stands for it in lists. */
  sign: Sign;
  /** By which its calls name it. */
  code: string;
  name: string;
  page: string;
  info: string;
  prices: readonly Price[];
  /** What a single pick costs; some models are only sold as a whole. */
  pick: { id: number; price: number } | undefined;
}

const periods = [
  { days: 7, share: 1, tag: null },
  { days: 30, share: 3, tag: '7折' },
  { days: 90, share: 7, tag: '5.4折' },
  { days: 180, share: 12, tag: null },
];

interface Traits {
  info: string;
  /** A model whose week costs nothing is free for a limited time. */
  week: number;
  pick?: number;
}

const model = (type: number, code: string, page: Sign, name: string, { info, week, pick }: Traits): Model => ({
  type,
  code,
  name,
  sign: page,
  page: `/pick/ai/${page}`,
  info,
  prices: (week ? periods : periods.slice(0, 1)).map(({ share, ...period }, i) => ({
    ...period,
    id: type * 100 + i + 1,
    price: week * share,
    content: i ? `每天低至${((week * share) / period.days).toFixed(1)}球币` : null,
  })),
  pick: pick === undefined ? undefined : { id: type * 100 + 90, price: pick },
});

export const models: readonly Model[] = [
  model(1, 'bl', 'gambler', '冷门监测', { info: '发现被低估的一方', week: 28, pick: 8 }),
  model(2, 'ld', 'radar', '雷达定胆', { info: '多维数据锁定稳胆', week: 38, pick: 38 }),
  model(3, 'qs', 'trend', '趋势异动', { info: '追踪赔率的异常变化', week: 28, pick: 18 }),
  model(4, 'xx', 'faith', '信心助力', { info: '市场信心一目了然', week: 18 }),
  model(5, 'yj', 'assess', '胜平负锦囊', { info: '综合评估胜平负', week: 48, pick: 128 }),
  model(6, 'ps', 'pre', '战前盘势', { info: '开赛前的盘口走势', week: 28, pick: 12.5 }),
  model(7, 'jx', 'bounce', '极限反弹', { info: '寻找触底反弹的球队', week: 0 }),
  model(8, 'combo', 'combo', '精选2串1', { info: '每日精选两场组合', week: 58, pick: 28 }),
  model(9, 'planCnt', 'planCnt', '专家方案分布', { info: '专家观点集中在哪里', week: 18, pick: 6 }),
];

export const combo = 8;
export const planCounts = 9;

export const findModel = (type: number) => models.find(model => model.type === type);
