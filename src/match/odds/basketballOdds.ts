/*
 * Sets up the shared odds pages for basketball. 胜负 has no middle head, so the tab drops that
 * column, and the guests' price comes first.
 */
import type { OddsSport } from './OddsSport';

export const basketballOdds: OddsSport = {
  path: '/basketball/app-odds-do',
  plays: [
    { name: '胜负', code: 2001, heads: ['客', '', '主'] },
    { name: '让分', code: 2002, heads: ['客', '让', '主'], line: 'middle' },
    { name: '大小分', code: 2003, heads: ['大', '盘', '小'], line: 'middle' },
  ],
  adKey: 'match_lq_指数_',
  eventId: 'lqbsxq_zs',
  historyRoute: '/basket/detail/oddsDetail',
  showsHeads: false,
  showsClosedLine: false,
  marksEarly: true,
  widths: { line: 35, kelly: 68 },
};
