import { models } from '../ai/models.ts';

export const jump = (path: string, args?: number | string, params?: object) =>
  JSON.stringify({ path, arguments: args, params });
/** The part of the tab 方案 with the plan forms. */
const planForms = jump('/expert', 2);
export const poster = (id: number) => `/pictures/poster/${id}.svg`;

/** The cards of the VIP centre. The lines of `extInfo` name the button for guests and for members. */
export const memberCards = [
  {
    button: 'benefit',
    title: '方案免费看',
    content: '每天免费解锁1篇专家方案',
    imgUrl: '/pictures/token/2.svg',
    href: jump('/vip/free'),
    extInfo: '开通可用\n去查看',
  },
  {
    button: 'benefit',
    title: '大数据选项',
    content: '标有会员免费的选项直接查看',
    imgUrl: '/pictures/token/3.svg',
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
    imgUrl: poster(13),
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
  { button: 'vip', imgUrl: poster(1), href: jump('/vip/free') },
  { button: 'vip', imgUrl: poster(2), href: jump('/pick/ai') },
  { button: 'vip_free_plan_0', imgUrl: poster(3), href: jump('/home/vip') },
  { button: 'vip_free_plan_1', imgUrl: poster(4), href: jump('/home/vip') },
  { button: 'recharge', imgUrl: poster(5) },
  { button: 'subs', imgUrl: poster(6) },
  { button: 'secret', imgUrl: poster(7) },
  { button: 'king', imgUrl: poster(21) },
  { button: 'help', title: '联系客服', imgUrl: poster(31), href: jump('/my/contact') },
  { button: 'help', title: '我要反馈', imgUrl: poster(32), href: jump('/my/feedbackChoice') },
  { button: 'king_rank_week', imgUrl: poster(22) },
  { button: 'king_rank_month', imgUrl: poster(23) },
  { button: 'king_rank_day', imgUrl: poster(24) },
  { button: 'expert_top_zq', imgUrl: poster(11), href: planForms },
  { button: 'expert_top_lq', imgUrl: poster(12), href: jump('/pick/subs') },
];

/** Above the plans of the expert lobby: banners, and the way to what belongs to them. */
export const lobbyEntries = [
  { button: 'lbt', imgUrl: poster(13), href: jump('/vip/free') },
  { button: 'lbt', imgUrl: poster(14), href: jump('/expert/top') },
  { button: 'menu_item', title: '专家榜', imgUrl: '/pictures/token/6.svg', href: jump('/expert/top') },
  { button: 'menu_item', title: '专家订阅', imgUrl: '/pictures/token/7.svg', href: jump('/pick/subs') },
  { button: 'menu_item', title: '计划单', imgUrl: '/pictures/token/8.svg', href: planForms },
  { button: 'menu_item', title: '大数据', imgUrl: '/pictures/token/3.svg', href: jump('/pick/ai') },
  { button: 'menu_item', title: '会员免费', imgUrl: '/pictures/token/2.svg', href: jump('/vip/free') },
  { button: 'menu_item', title: '预测King', imgUrl: '/pictures/token/9.svg', href: jump('/king') },
];

/** Over the list of the AI models. */
export const modelBanners = [
  { title: '看懂数据', imgUrl: poster(16), href: jump('/home/vip') },
  { title: '精选2串1', imgUrl: poster(17), href: jump('/pick/ai/combo') },
];

/** What the pages of the AI models announce, by their routes. */
export const announcements = [
  { button: '/pick/ai/radar', title: '雷达定胆近期命中率创新高，点击查看会员福利', href: jump('/home/vip') },
  { button: '/pick/ai/radar', title: '模型结果由历史数据计算得出，仅供参考' },
  { button: '/pick/ai/combo', title: '精选2串1每日更新，两场全中方可获得最高回报' },
];

const modelLabels = models.map(({ page }) => page.replace('/pick/ai/', 'ai_'));

/** The banners behind the pages of the AI models, and behind their examples. */
export const modelPageBanners = ['', '_example'].flatMap(kind =>
  modelLabels.map(label => ({ button: label + kind, imgUrl: poster(18) })),
);

/** What the suggestions of each model look like. */
export const modelExamples = models.map(({ type }, i) => ({
  button: modelLabels[i]!,
  imgUrl: `/pictures/example/${type}.svg`,
}));

/** Over the questions of the help. */
export const helpEntries = [
  { title: '充值', imgUrl: '/pictures/token/20.svg', href: jump('/my/recharge'), needLogin: 1 },
  { title: '我的订单', imgUrl: '/pictures/token/8.svg', href: jump('/my/purchase'), needLogin: 1 },
  { title: '会员中心', imgUrl: '/pictures/token/2.svg', href: jump('/home/vip') },
  { title: '账号关联', imgUrl: '/pictures/token/25.svg', href: jump('/my/accountBind'), needLogin: 1 },
].map(entry => ({ ...entry, button: 'menu_item' }));

/** Over the form of those who want to become experts. */
export const applyBanners = [
  {
    title: 'expert_apply_banner',
    content: '入驻Morvane，让更多球迷听见你的判断',
    imgUrl: poster(18),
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
    imgUrl: '/pictures/token/12.svg',
    href: jump('/pick/ai/radar'),
  },
  { button: '专家榜', content: '谁的方案最近命中最多', imgUrl: '/pictures/token/6.svg', href: jump('/expert/top') },
  { button: '预测King', content: '每日8场免费预测，猜中赢球票', imgUrl: '/pictures/token/9.svg', href: jump('/king') },
].map(game => ({ ...game, title: 'web-game-entry' }));

export const planFormBanners = [
  { button: 'lbt', imgUrl: poster(15), href: jump('/expert/top') },
  { button: 'lbt', imgUrl: poster(14), href: jump('/my/recharge') },
];
