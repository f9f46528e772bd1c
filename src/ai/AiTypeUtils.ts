/**
 * In the order of their numbers, which begin with 1. `page` is the last part of the route, by which resource lists know
 * a model too.
 */
const models = [
  { code: 'bl', page: 'gambler', title: '冷门监测' },
  { code: 'ld', page: 'radar', title: '雷达定胆' },
  { code: 'qs', page: 'trend', title: '趋势异动' },
  { code: 'xx', page: 'faith', title: '信心助力' },
  { code: 'yj', page: 'assess', title: '胜平负锦囊' },
  { code: 'ps', page: 'pre', title: '战前盘势' },
  { code: 'jx', page: 'bounce', title: '极限反弹' },
  { code: 'combo', page: 'combo', title: '精选2串1' },
  { code: 'planCnt', page: 'planCnt', title: '专家方案分布' },
] as const;

type Model = (typeof models)[number];

const routeOf = ({ page }: Model) => `/pick/ai/${page}` as const;

const find = (code: string | null) => models.find(model => model.code === code);

/** The names of the AI models: the app calls them by a code, and the server by a number. */
export const AiTypeUtils = {
  getPayType: (code: string | null) => models.findIndex(model => model.code === code) + 1 || null,

  getCodeByPayType: (payType: number | null) => models[(payType ?? 0) - 1]?.code ?? null,

  getRoute(code: string | null) {
    const model = find(code);
    return model ? routeOf(model) : null;
  },

  /** The code of the model whose page has this route. */
  getType: (route: string) => models.find(model => routeOf(model) === route)?.code ?? null,

  /** By which the server's resources know a model. Any other text is its own label. */
  getLabel(code: string) {
    const model = find(code);
    return model ? `ai_${model.page}` : code;
  },

  getTitle: (code: string | null) => find(code)?.title ?? '',

  getTitleByPayType: (payType: number | null) => models[(payType ?? 0) - 1]?.title ?? '',
};
