import { hotLists } from '../match/matchLists.ts';

/** Each ad of a match list names its place in the button. One key of basketball is spelt in its own way. */
const places = (sport: string) => [
  ...['全部', '全部', '赛中', '赛程', '赛果', '4'].map(place => `match_${sport}_${place}`),
  ...[...hotLists.values()].map(({ title }) => `match_${sport}_${title}`),
];

const adsOf = (buttons: readonly string[], path: string) =>
  buttons.map(button => ({ button, href: JSON.stringify({ path }) }));

const planLists = [0, 1, 2, 3, 4].map(list => `方案_${list}`);

export const ads = [
  ...adsOf(places('zq'), '/soccer/config'),
  ...adsOf([...places('lq'), 'match_Lq_赛果'], '/basketball/config'),
  ...adsOf(['recharge', ...Array.from({ length: 8 }, (_, tab) => `expert_${tab}`)], '/home/vip'),
  ...adsOf(['match_zq_ai', 'match_zq_全部'], '/pick/ai'),
  // The pages of matches.
  ...adsOf(
    ['赛况', ...planLists].map(tab => `match_zq_${tab}`),
    '/home/vip',
  ),
  ...adsOf(
    ['赛况', '统计', '数据', ...planLists, '爆料', '指数_0', '指数_1', '指数_2'].map(tab => `match_lq_${tab}`),
    '/home/vip',
  ),
  ...adsOf(['my'], '/vip/free'),
].map((ad, i) => ({
  ...ad,
  imgUrl: `/pictures/${/_lq_/i.test(ad.button) ? 'basketballBanner' : 'banner'}/${i}.svg`,
}));
