interface Model {
  code: string;
  /** The last part of its route, by which resource lists know it too. */
  page: string;
  title: string;
}

/** In the order of their numbers, which begin with 1. */
const models: readonly Model[] = [
  { code: 'bl', page: 'gambler', title: '冷门监测' },
  { code: 'ld', page: 'radar', title: '雷达定胆' },
  { code: 'qs', page: 'trend', title: '趋势异动' },
  { code: 'xx', page: 'faith', title: '信心助力' },
  { code: 'yj', page: 'assess', title: '胜平负锦囊' },
  { code: 'ps', page: 'pre', title: '战前盘势' },
  { code: 'jx', page: 'bounce', title: '极限反弹' },
  { code: 'combo', page: 'combo', title: '精选2串1' },
  { code: 'planCnt', page: 'planCnt', title: '专家方案分布' },
];

/** The names of the AI models: the app calls them by a code, and the server by a number. */
export const AiTypeUtils = {
  getCodeByPayType: (payType: number | null) => models[(payType ?? 0) - 1]?.code ?? null,

  getRoute(code: string | null) {
    const model = models.find(model => model.code === code);
    return model ? `/pick/ai/${model.page}` : null;
  },
};
