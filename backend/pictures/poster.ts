import { models } from '../ai/models.ts';
import { type Motif, motifs } from './motifs.ts';
import { sign } from './sign.ts';
import { font, svg } from './svg.ts';

const gold = ['#3A2A1C', '#8A5A1E'] as const;
const red = ['#C8322B', '#F0784A'] as const;
const blue = ['#1F4FA8', '#5B9BE8'] as const;
const green = ['#0B6E4F', '#43B581'] as const;
const navy = ['#0B2A52', '#1F5A96'] as const;
const violet = ['#4A2A86', '#9A6FD8'] as const;

interface Look {
  title: string;
  text: string;
  ground: readonly [from: string, to: string];
  /** What stands beside the words. */
  motif?: Motif;
  /** Where its middle is. Some pages lay a button over the right end. */
  x?: number;
  /** By default that of a banner. The tall ones lie behind the top of a page, whose cards cover their lower half. */
  height?: number;
}

const tall = 520;

const posters = {
  member: { title: '会员尊享', text: '专家方案 每日免费解锁', ground: gold, motif: 'crown', height: tall },
  memberData: { title: '看懂数据', text: '大数据选项 会员免费看', ground: blue, motif: 'chart', height: tall },
  freeForMembers: { title: '今日免费方案', text: '会员每天可免费解锁1篇', ground: gold, motif: 'gift', height: tall },
  becomeMember: { title: '会员免费专区', text: '开通会员 每天免费看1篇', ground: red, motif: 'gift', height: tall },
  recharge: { title: '', text: '', ground: red, motif: 'coins', height: tall },
  subscription: { title: '专家订阅', text: '一次订阅 全部方案免费看', ground: violet, motif: 'letter', height: tall },
  intelligence: { title: '海外情报', text: '独家消息 赛前先知', ground: blue, motif: 'globe', height: 343 },
  help: { title: '有问题，问我们', text: '常见问题 都有答案', ground: navy, motif: 'headset', height: 396 },
  feedback: { title: '您说，我们改', text: '每条反馈 都有人看', ground: green, motif: 'bubbles', height: 396 },

  contest: { title: '预测King', text: '每日8场 猜中赢球票', ground: red, motif: 'target', height: tall, x: 580 },
  contestDay: { title: '预测日榜', text: '今天谁是预测之王', ground: gold, motif: 'medal', height: tall },
  contestWeek: { title: '预测周榜', text: '一周球票 见分晓', ground: blue, motif: 'podium', height: tall },
  contestMonth: { title: '预测月榜', text: '月度预测王 等你来战', ground: violet, motif: 'trophy', height: tall },

  footballExperts: {
    title: '足球专家榜',
    text: '命中 回报 连红 一榜看清',
    ground: red,
    motif: 'footballTrophy',
    x: 530,
  },
  basketballExperts: {
    title: '篮球专家榜',
    text: '命中 回报 连红 一榜看清',
    ground: blue,
    motif: 'basketballTrophy',
    x: 530,
  },
  freePlans: { title: '会员免费看', text: '每天解锁1篇专家方案', ground: gold, motif: 'crown' },
  records: { title: '跟对专家', text: '战绩公开 逐场可查', ground: green, motif: 'lens' },
  planForms: { title: '计划单', text: '一次购买 跟到命中', ground: violet, motif: 'clipboard' },
  models: { title: '看懂数据', text: '九大模型 每日更新', ground: blue, motif: 'chart' },
  combo: { title: '精选2串1', text: '两场组合 回报更高', ground: red, motif: 'tickets' },
  memberDay: { title: '精选模型', text: '会员每日 直接查看', ground: blue, motif: 'target' },

  /** For pages that write their own words on it. */
  plain: { title: '', text: '', ground: navy, height: 720 },
} satisfies Record<string, Look>;

export type Poster = keyof typeof posters;

/** Words on the left, and a thing in the light on the right. */
function draw({ title, text, ground: [from, to], height = 240, x = 620 }: Look, thing: string) {
  // Behind the top of a page there is little room between its bar, which hangs lower below a high status bar, and the cards.
  const isBehindBar = height > 343;
  const y = isBehindBar ? 264 : height / 2;
  const line = y - 8;
  return svg(
    750,
    height,
    `<linearGradient id="ground" x2="1" y2=".6"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="750" height="${height}" fill="url(#ground)"/>
    <g fill="#fff" fill-opacity=".08"><circle cx="${x}" cy="${y}" r="210"/><circle cx="${x}" cy="${y}" r="140"/></g>
    <g transform="translate(${x} ${y}) scale(${isBehindBar ? 0.85 : 1})">${thing}</g>
    <g fill="#fff" ${font}><text x="52" y="${line}" font-size="52" font-weight="800">${title}</text><text x="54" y="${line + 48}" font-size="27" opacity=".9">${text}</text></g>`,
  );
}

/** The picture over a page or between its cards. */
export function poster(name: string) {
  if (!Object.hasOwn(posters, name)) return undefined;
  const look: Look = posters[name as Poster];
  return draw(look, look.motif ? motifs[look.motif] : '');
}

/** Stands over the example of a model, which is told by its sign. */
export function guide(name: string) {
  const model = models.find(({ sign }) => sign === name);
  const look = { title: model?.info ?? '', text: '对照赛果 看懂选项', ground: navy, height: tall };
  return model && draw(look, `<g transform="translate(-70 -70) scale(1.4)">${sign(name)}</g>`);
}
