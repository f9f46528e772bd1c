import type { Account } from '../account/Accounts.ts';
import { type Answers, type Call, refuse } from '../world/Call.ts';
import { hour, writeTime } from '../world/calendar.ts';
import { kept } from '../world/kept.ts';
import type { World } from '../world/World.ts';
import { categories } from './questions.ts';

/** What a user has written to the service. */
interface Feedback {
  time: number;
  type: number | null;
  text: string;
  /** The addresses of the screenshots, joined by commas. */
  images: string;
}

const topics = ['功能异常', '数据错误', '充值支付', '体验建议', '方案举报'].map((name, i) => ({ id: i + 1, name }));
const report = topics.at(-1)!.id;

/** The service takes so long to answer. */
const wait = 3 * hour;

const thanks = '您好，感谢您的反馈。我们已经记录并转给相关同事，会在后续版本中改进。如有其他问题，欢迎随时联系我们。';
const verdict = '经核实，该方案内容符合平台规范。感谢您的监督。';

const write = ({ time, type, text, images }: Feedback, id: number, { now }: Pick<Call, 'now'>) => {
  const isAnswered = now >= time + wait;
  return {
    id,
    createTime: writeTime(time),
    images,
    suggest: text,
    type,
    typeName: topics.find(topic => topic.id === type)?.name ?? null,
    status: isAnswered ? 1 : 0,
    ...(isAnswered && { reply: type === report ? verdict : thanks, replyTime: writeTime(time + wait) }),
  };
};

export const feedbackOf = kept((_: Account): Feedback[] => []);

/** What users ask, and what they tell the service. */
export const help: Answers = {
  '/info/app-help-suggest/helpTypeList': () => categories.map(({ id, name }) => ({ id, name, open: 1, sort: id })),

  '/info/app-help-suggest/helpList'(params) {
    const type = params.digits();
    const questions = categories.find(({ id }) => id === type)?.questions ?? [];
    return questions.map((question, i) => ({ ...question, id: type * 100 + i, open: 1, sort: i + 1, type }));
  },

  '/info/app-help-suggest/suggestTypeList': () => topics.map(topic => ({ ...topic, open: 1, sort: topic.id })),

  '/info/app-help-suggest/suggest'(params, { me, now }) {
    const [text, images] = [params.text('suggest'), params.text('images')];
    params.text('wechat');
    if (!text.trim()) refuse('请填写问题描述');
    feedbackOf(me).push({ time: now, type: params.integerOrNull('type'), text, images });
    return true;
  },

  '/info/app-help-suggest/suggestList': (_, call) =>
    feedbackOf(call.me)
      .map((feedback, i) => write(feedback, i + 1, call))
      .reverse(),
};

/** Lets somebody who has long been here have written now and then. */
export function writeInPast(me: Account, world: World) {
  const now = world.now();
  const add = (hoursAgo: number, type: number | null, text: string, images = '') =>
    feedbackOf(me).push({ time: now - hoursAgo * hour, type, text, images });
  add(
    900,
    1,
    '比赛详情页的阵容图显示不全，右侧球员的名字被挡住了，换横屏也一样。',
    '/pictures/lineup.svg,/pictures/wideLineup.svg',
  );
  add(400, 5, '方案ID：1001\n专家名称：老顾侃球\n举报原因：方案内容与推荐比赛不符\n写的是另一场比赛，请核实一下。');
  add(200, null, '希望夜间模式能跟随系统自动切换。');
  add(
    1,
    4,
    '建议在比赛列表里增加按国家筛选的功能。现在联赛太多，每次都要找很久。另外，收藏的文章能不能按时间分组？如果可以，再加一个搜索框就更好了。谢谢你们一直以来的努力，这款应用陪我看了很多场球，希望越做越好，也希望早日看到这些功能上线。',
  );
}
