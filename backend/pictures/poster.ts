import { corners, font, svg } from './svg.ts';

interface Poster {
  title: string;
  text: string;
  ground: readonly [from: string, to: string];
  /** By default that of a banner. The tall ones lie behind the top of a page, whose cards cover their lower half. */
  height?: number;
  /** Without coins. */
  isPlain?: boolean;
}

const tall = 520;

const gold = ['#3A2A1C', '#8A5A1E'] as const;
const red = ['#C8322B', '#F0784A'] as const;
const blue = ['#1F4FA8', '#5B9BE8'] as const;
const green = ['#0B6E4F', '#43B581'] as const;
const navy = ['#0B2A52', '#1F5A96'] as const;
const violet = ['#4A2A86', '#9A6FD8'] as const;

const posters: Readonly<Record<number, Poster>> = {
  1: { title: '会员尊享', text: '专家方案 每日免费解锁', ground: gold, height: tall },
  2: { title: '看懂数据', text: '大数据选项 会员免费看', ground: blue, height: tall },
  3: { title: '会员免费专区', text: '开通会员 每天免费看1篇', ground: red, height: tall },
  4: { title: '今日免费方案', text: '会员每天可免费解锁1篇', ground: gold, height: tall },
  5: { title: '', text: '', ground: red, height: tall },
  6: { title: '专家订阅', text: '一次订阅 全部方案免费看', ground: violet, height: tall },
  7: { title: '海外情报', text: '独家消息 赛前先知', ground: blue, height: 343 },
  11: { title: '足球专家榜', text: '命中 回报 连红 一榜看清', ground: red },
  12: { title: '篮球专家榜', text: '命中 回报 连红 一榜看清', ground: blue },
  13: { title: '会员免费看', text: '每天解锁1篇专家方案', ground: gold },
  14: { title: '跟对专家', text: '战绩公开 逐场可查', ground: green },
  15: { title: '计划单', text: '一次购买 跟到命中', ground: violet },
  16: { title: '看懂数据', text: '九大模型 每日更新', ground: blue },
  17: { title: '精选2串1', text: '两场组合 回报更高', ground: red },
  21: { title: '预测King', text: '每日8场 猜中赢球票', ground: red, height: tall },
  22: { title: '预测周榜', text: '一周球票 见分晓', ground: blue, height: tall },
  23: { title: '预测月榜', text: '月度预测王 等你来战', ground: violet, height: tall },
  24: { title: '预测日榜', text: '今天谁是预测之王', ground: gold, height: tall },
  31: { title: '有问题，问我们', text: '常见问题 都有答案', ground: navy, height: 396 },
  32: { title: '您说，我们改', text: '每条反馈 都有人看', ground: green, height: 396 },
  18: { title: '', text: '', ground: navy, height: 720, isPlain: true },
};

const coin = (x: number, y: number, radius: number) => `
  <g transform="translate(${x} ${y})">
    <circle r="${radius}" fill="#FFD873"/><circle r="${radius * 0.82}" fill="none" stroke="#C98A1B" stroke-width="${radius * 0.06}"/>
    <polygon points="${corners(5, 0, 0, radius * 0.5)}" fill="#C98A1B" opacity=".75"/>
  </g>`;

/** The picture over a page or between its cards. */
export function poster(number: number) {
  const found = posters[number];
  if (!found) return undefined;
  const { title, text, ground, height = 240, isPlain } = found;
  const line = height === tall ? 196 : height / 2 - 8;
  return svg(
    750,
    height,
    `<linearGradient id="ground" x2="1" y2=".6"><stop stop-color="${ground[0]}"/><stop offset="1" stop-color="${ground[1]}"/></linearGradient>
    <rect width="750" height="${height}" fill="url(#ground)"/>
    <circle cx="640" cy="${line}" r="210" fill="#fff" opacity=".08"/><circle cx="640" cy="${line}" r="140" fill="#fff" opacity=".08"/>
    ${isPlain ? '' : coin(620, line + 8, 62) + coin(694, line - 46, 30) + coin(540, line + 52, 22)}
    <g fill="#fff" ${font}><text x="52" y="${line}" font-size="52" font-weight="800">${title}</text><text x="54" y="${line + 48}" font-size="27" opacity=".9">${text}</text></g>`,
  );
}
