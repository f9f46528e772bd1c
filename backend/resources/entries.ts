import { models } from '../ai/models.ts';
import { posterAddress, signAddress } from '../pictures/addresses.ts';

export const jump = (path: string, args?: number | string, params?: object) =>
  JSON.stringify({ path, arguments: args, params });
/** The part of the tab 方案 with the plan forms. */
const planForms = jump('/expert', 2);

/** The cards of the VIP centre. The lines of `extInfo` name the button for guests and for members. */
export const memberCards = [
  {
    button: 'benefit',
    title: '方案免费看',
    content: '每天免费解锁1篇专家方案',
    imgUrl: signAddress('free'),
    href: jump('/vip/free'),
    extInfo: '开通可用\n去查看',
  },
  {
    button: 'benefit',
    title: '大数据选项',
    content: '标有会员免费的选项直接查看',
    imgUrl: signAddress('data'),
    href: jump('/pick/ai'),
    extInfo: '开通可用\n去查看',
  },
  {
    button: 'plan',
    title: '会员免费专区',
    content: '专家方案每日更新',
    href: jump('/vip/free'),
    extInfo: '立即查看',
  },
  {
    button: 'discount',
    title: '大数据会员日',
    content: '会员每日可看精选模型',
    imgUrl: posterAddress('memberDay'),
    href: jump('/pick/ai'),
    extInfo: '开通可用\n去使用',
  },
  {
    button: 'right',
    title: '充值有礼',
    content: '充值套餐加赠球币',
    href: jump('/my/recharge'),
    extInfo: '开通可用\n去充值',
  },
  {
    button: 'right',
    title: '专属客服',
    content: '添加微信 MorvaneVIP',
    href: 'MorvaneVIP',
    extInfo: '开通可用\n复制微信号',
  },
];

/** The banners over pages, by the place that their button names. */
export const pageBanners = [
  { button: 'vip', imgUrl: posterAddress('member'), href: jump('/vip/free') },
  { button: 'vip', imgUrl: posterAddress('memberData'), href: jump('/pick/ai') },
  { button: 'vip_free_plan_0', imgUrl: posterAddress('becomeMember'), href: jump('/home/vip') },
  { button: 'vip_free_plan_1', imgUrl: posterAddress('freeForMembers'), href: jump('/home/vip') },
  { button: 'recharge', imgUrl: posterAddress('recharge') },
  { button: 'subs', imgUrl: posterAddress('subscription') },
  { button: 'secret', imgUrl: posterAddress('intelligence') },
  { button: 'king', imgUrl: posterAddress('contest') },
  { button: 'help', title: '联系客服', imgUrl: posterAddress('help'), href: jump('/my/contact') },
  { button: 'help', title: '我要反馈', imgUrl: posterAddress('feedback'), href: jump('/my/feedbackChoice') },
  { button: 'king_rank_week', imgUrl: posterAddress('contestWeek') },
  { button: 'king_rank_month', imgUrl: posterAddress('contestMonth') },
  { button: 'king_rank_day', imgUrl: posterAddress('contestDay') },
  { button: 'expert_top_zq', imgUrl: posterAddress('footballExperts'), href: planForms },
  { button: 'expert_top_lq', imgUrl: posterAddress('basketballExperts'), href: jump('/pick/subs') },
];

/** Above the plans of the expert lobby: banners, and the ways to what belongs to them, of which five fit. */
export const lobbyEntries = [
  { button: 'lbt', imgUrl: posterAddress('freePlans'), href: jump('/vip/free') },
  { button: 'lbt', imgUrl: posterAddress('records'), href: jump('/expert/top') },
  { button: 'menu_item', title: '专家榜', imgUrl: signAddress('ranking'), href: jump('/expert/top') },
  { button: 'menu_item', title: '专家订阅', imgUrl: signAddress('subscription'), href: jump('/pick/subs') },
  { button: 'menu_item', title: '计划单', imgUrl: signAddress('planForm'), href: planForms },
  { button: 'menu_item', title: '大数据', imgUrl: signAddress('data'), href: jump('/pick/ai') },
  { button: 'menu_item', title: '预测King', imgUrl: signAddress('contest'), href: jump('/king') },
];

/** Over the list of the AI models. */
export const modelBanners = [
  { title: '看懂数据', imgUrl: posterAddress('models'), href: jump('/home/vip') },
  { title: '精选2串1', imgUrl: posterAddress('combo'), href: jump('/pick/ai/combo') },
];

/** What the pages of the AI models announce, by their routes. */
export const announcements = [
  { button: '/pick/ai/radar', title: '雷达定胆近期命中率创新高，点击查看会员福利', href: jump('/home/vip') },
  { button: '/pick/ai/radar', title: '模型结果由历史数据计算得出，仅供参考' },
  { button: '/pick/ai/combo', title: '精选2串1每日更新，两场全中方可获得最高回报' },
];

const modelLabels = models.map(({ page }) => page.replace('/pick/ai/', 'ai_'));

/** The banners behind the pages of the AI models, and behind their examples. */
export const modelPageBanners = models.flatMap(({ sign }, i) => [
  { button: modelLabels[i]!, imgUrl: posterAddress('plain') },
  { button: `${modelLabels[i]}_example`, imgUrl: `/pictures/guide/${sign}.svg` },
]);

/** What the suggestions of each model look like. */
export const modelExamples = models.map(({ type }, i) => ({
  button: modelLabels[i]!,
  imgUrl: `/pictures/example/${type}.svg`,
}));

/** Over the questions of the help. */
export const helpEntries = [
  { title: '充值', imgUrl: signAddress('recharge'), href: jump('/my/recharge'), needLogin: 1 },
  { title: '我的订单', imgUrl: signAddress('orders'), href: jump('/my/purchase'), needLogin: 1 },
  { title: '会员中心', imgUrl: signAddress('member'), href: jump('/home/vip') },
  { title: '账号关联', imgUrl: signAddress('account'), href: jump('/my/accountBind'), needLogin: 1 },
].map(entry => ({ ...entry, button: 'menu_item' }));

/** Over the form of those who want to become experts. */
export const applyBanners = [
  {
    title: 'expert_apply_banner',
    content: '入驻Morvane，让更多球迷听见你的判断',
    imgUrl: '/pictures/experts.svg',
    href: jump('/expert/top'),
  },
];

/** What users can share. */
export const invitations = [{ button: '邀请页链接', content: '/html/invite.html' }];

/** What the tab 我的 invites to. */
export const games = [
  {
    button: '雷达定胆',
    content: '模型每天最有把握的比赛',
    imgUrl: signAddress('radar'),
    href: jump('/pick/ai/radar'),
  },
  { button: '专家榜', content: '谁的方案最近命中最多', imgUrl: signAddress('ranking'), href: jump('/expert/top') },
  { button: '预测King', content: '每日8场免费预测，猜中赢球票', imgUrl: signAddress('contest'), href: jump('/king') },
].map(game => ({ ...game, title: 'web-game-entry' }));

export const planFormBanners = [
  { button: 'lbt', imgUrl: posterAddress('planForms'), href: jump('/expert/top') },
  { button: 'lbt', imgUrl: posterAddress('records'), href: jump('/my/recharge') },
];
