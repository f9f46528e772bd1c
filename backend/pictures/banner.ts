import type { Random } from '../world/Random.ts';
import { motif } from './motifs.ts';
import { font, svg } from './svg.ts';

const grounds = ['#1F5FBF,#59A5F5', '#B3261E,#F0784A', '#0B6E4F,#43B581', '#4A2A86,#A274E0', '#1B2A49,#4F6FA8'];

/** Some are told by a thing of their own, the others by a ball. */
const slogans = [
  ['今晚看哪场', '热门对阵 一屏掌握'],
  ['进球第一时间', '比分提醒 快人一步'],
  ['周末狂欢夜', '百场赛事 实时更新', 'trophy'],
  ['数据会说话', '阵容 指数 情报', 'chart'],
  ['为主队加油', '关注球队 不错过每一分钟'],
] as const;

/** An advertisement in landscape format. The dots of several lie below its right end. */
export function banner(random: Random, ball: string) {
  const [from, to] = random.pick(grounds).split(',');
  const [title, text, thing] = random.pick(slogans);
  const turn = random.below(72);
  return svg(
    690,
    180,
    `<linearGradient id="ground" x2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="690" height="180" fill="url(#ground)"/>
    <path d="M390 180L520 0H600L470 180ZM540 180L670 0H690V90L625 180Z" fill="#fff" opacity=".12"/>
    ${thing ? motif(thing, 490, 93, 0.84) : `<g transform="translate(490 90) rotate(${turn}) scale(.64)">${ball}</g>`}
    <g fill="#fff" ${font}><text x="40" y="88" font-size="46" font-weight="800">${title}</text><text x="42" y="132" font-size="24" opacity=".9">${text}</text></g>`,
  );
}
