import { models } from '../ai/models.ts';
import { type Motif, motifs } from './motifs.ts';
import { sign } from './sign.ts';
import { font, ground, svg } from './svg.ts';

const gold = ['#3A2A1C', '#8A5A1E'] as const;
const red = ['#C8322B', '#F0784A'] as const;
const blue = ['#1F4FA8', '#5B9BE8'] as const;
const green = ['#0B6E4F', '#43B581'] as const;
const navy = ['#0B2A52', '#1F5A96'] as const;
const violet = ['#4A2A86', '#9A6FD8'] as const;

/**
 * How high a picture is, where thing and words have their middle, and how large they are. Behind the top of a page there is
 * little room between its bar, which hangs lower below a high status bar, and its cards, which keep their place while the
 * picture grows with the screen.
 */
const places = {
  banner: { height: 240, thing: [120, 1], words: [120, 1] },
  belowBar: { height: 343, thing: [172, 1], words: [172, 1] },
  help: { height: 396, thing: [256, 0.8], words: [256, 0.9] },
  top: { height: 520, thing: [246, 0.8], words: [252, 0.9] },
  /** Where the cards begin high. */
  narrowTop: { height: 520, thing: [220, 0.8], words: [237, 0.7] },
  /** For pages that write their own words on it. */
  page: { height: 720, thing: [246, 1], words: [252, 1] },
} as const;

interface Look {
  title: string;
  text: string;
  ground: readonly [from: string, to: string];
  /** What stands beside the words. */
  motif?: Motif;
  place?: keyof typeof places;
  /** Where the thing has its middle. Some pages lay a button over the right end. */
  x?: number;
}

const posters = {
  member: { title: '会员尊享', text: '专家方案 每日免费解锁', ground: gold, motif: 'crown', place: 'narrowTop' },
  memberData: { title: '看懂数据', text: '大数据选项 会员免费看', ground: blue, motif: 'chart', place: 'narrowTop' },
  freeForMembers: { title: '今日免费方案', text: '会员每天可免费解锁1篇', ground: gold, motif: 'gift', place: 'top' },
  becomeMember: { title: '会员免费专区', text: '开通会员 每天免费看1篇', ground: red, motif: 'gift', place: 'top' },
  recharge: { title: '', text: '', ground: red, motif: 'coins', place: 'top' },
  subscription: { title: '专家订阅', text: '一次订阅 全部方案免费看', ground: violet, motif: 'letter', place: 'top' },
  intelligence: { title: '海外情报', text: '独家消息 赛前先知', ground: blue, motif: 'globe', place: 'belowBar' },
  help: { title: '有问题，问我们', text: '常见问题 都有答案', ground: navy, motif: 'headset', place: 'help' },
  feedback: { title: '您说，我们改', text: '每条反馈 都有人看', ground: green, motif: 'bubbles', place: 'help' },

  contest: { title: '预测King', text: '每日8场 猜中赢球票', ground: red, motif: 'target', place: 'top', x: 530 },
  contestDay: { title: '预测日榜', text: '今天谁是预测之王', ground: gold, motif: 'medal', place: 'top', x: 530 },
  contestWeek: { title: '预测周榜', text: '一周球票 见分晓', ground: blue, motif: 'podium', place: 'top', x: 530 },
  contestMonth: {
    title: '预测月榜',
    text: '月度预测王 等你来战',
    ground: violet,
    motif: 'trophy',
    place: 'top',
    x: 530,
  },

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

  plain: { title: '', text: '', ground: navy, place: 'page' },
} satisfies Record<string, Look>;

export type Poster = keyof typeof posters;

/** Words on the left, and a thing in the light on the right. */
function draw({ title, text, ground: colors, place = 'banner', x = 620 }: Look, drawing: string) {
  const { height, thing, words } = places[place];
  return svg(
    750,
    height,
    `${ground(...colors)}
    <g fill="#fff" fill-opacity=".08"><circle cx="${x}" cy="${thing[0]}" r="210"/><circle cx="${x}" cy="${thing[0]}" r="140"/></g>
    <g transform="translate(${x} ${thing[0]}) scale(${thing[1]})">${drawing}</g>
    <g transform="translate(52 ${words[0]}) scale(${words[1]})" fill="#fff" ${font}><text y="-4" font-size="52" font-weight="800">${title}</text><text x="2" y="40" font-size="27" opacity=".9">${text}</text></g>`,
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
  const look: Look = { title: model?.info ?? '', text: '对照赛果 看懂选项', ground: navy, place: 'top' };
  return model && draw(look, `<g transform="translate(-70 -70) scale(1.4)">${sign(name)}</g>`);
}
