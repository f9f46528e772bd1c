/*
 * Sets up the shared odds pages for football. 让球 needs a column of its own for the line, because
 * its middle place already holds the price of a draw.
 */
import type { OddsSport } from './OddsSport';

export const footballOdds: OddsSport = {
  path: '/odds/app-odds-do',
  plays: [
    { name: '欧赔', code: 1001, heads: ['胜', '平', '负'] },
    { name: '亚指', code: 1006, heads: ['主', '盘', '客'], line: 'middle' },
    { name: '让球', code: 1002, heads: ['胜', '平', '负'], line: 'own' },
    { name: '大小球', code: 1007, heads: ['大', '盘', '小'], line: 'middle' },
  ],
  adKey: 'match_zq_指数_',
  eventId: 'zqbsxq_zs',
  historyRoute: '/soccer/detail/oddsDetail',
  showsHeads: true,
  showsClosedLine: true,
  marksEarly: false,
  widths: { line: 52, kelly: 110 },
};
