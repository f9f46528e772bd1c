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
  name: string;
  page: string;
  info: string;
  prices: readonly Price[];
  /** What a single pick costs; some models are only sold as a whole. */
  pick: { id: number; price: number } | undefined;
}

const periods = [
  { days: 7, share: 1, tag: null, content: null },
  { days: 30, share: 3, tag: '7折', content: '每天低至1球币' },
  { days: 90, share: 7, tag: '5折', content: '最划算' },
  { days: 180, share: 12, tag: null, content: null },
];

/** A model whose week costs nothing is free for a limited time. */
const model = (type: number, page: string, name: string, info: string, week: number, pick?: number): Model => ({
  type,
  name,
  page: `/pick/ai/${page}`,
  info,
  prices: (week ? periods : periods.slice(0, 1)).map(({ share, ...period }, i) => ({
    ...period,
    id: type * 100 + i + 1,
    price: week * share,
  })),
  pick: pick === undefined ? undefined : { id: type * 100 + 90, price: pick },
});

export const models: readonly Model[] = [
  model(1, 'gambler', '冷门监测', '发现被低估的一方', 28, 8),
  model(2, 'radar', '雷达定胆', '多维数据锁定稳胆', 38, 38),
  model(3, 'trend', '趋势异动', '追踪赔率的异常变化', 28, 18),
  model(4, 'faith', '信心助力', '市场信心一目了然', 18),
  model(5, 'assess', '胜平负锦囊', '综合评估胜平负', 48, 128),
  model(6, 'pre', '战前盘势', '开赛前的盘口走势', 28, 12.5),
  model(7, 'bounce', '极限反弹', '寻找触底反弹的球队', 0),
  model(8, 'combo', '精选2串1', '每日精选两场组合', 58),
  model(9, 'planCnt', '专家方案分布', '专家观点集中在哪里', 18),
];

export const findModel = (type: number) => models.find(model => model.type === type);
