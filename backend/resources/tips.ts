const contact = '如有疑问，请<a href="/contact/wx">联系客服</a>。';

/** What the app shows under headings such as "购买须知", by the place where it stands. */
const texts = {
  viewpoint_tip: `<p>方案内容仅代表作者个人观点，仅供参考。</p><p>${contact}</p>`,
  subs_article: '订阅期内可查看全部文章，到期后不再更新。',
  ai_pay_tip: `<p>1、购买后即时生效，虚拟商品不支持退款。</p><p>2、模型结果由历史数据计算得出，仅供参考。</p><p>3、${contact}</p>`,
  secret_pay_tip: `<p>1、购买后在有效期内可查看全部海外情报。</p><p>2、${contact}</p>`,
  use_coupon_tip: '每个订单限用一张优惠券。优惠券不兑现、不找零，订单金额须达到券面条件。',
  subs_detail: `<p>1、订阅自支付成功时起生效。</p><p>2、${contact}</p>`,
};

/** The rules of the ranks, as plain text. */
const rankRules = `1、命中榜按所选时间内方案的命中率排名，至少3个方案。
2、回报榜按近期方案的平均回报排名，回报超过100%方可上榜。
3、连红榜按连续命中的方案数排名，2连红起上榜。
4、走盘和取消的方案不计入战绩。多场方案命中其中一场即记为红。`;

export const contestRules = `1、每天精选8场足球比赛，开赛前均可预测胜平负和总进球，每个玩法最多选择两项。
2、每选择一项消耗1次预测机会，优先使用免费次数。提交后不可修改。
3、猜中一项可获得赔率*10的球票和等额积分，赛后30分钟到账。
4、比赛取消、中断或延期，本场预测无效。`;

export const marketRules = `1、积分可兑换优惠券，兑换后不可退回。
2、优惠券自兑换之日起30天内有效，可在“我的-优惠券”中查看。
3、完成每日任务或参与预测King可获得积分。`;

const contestRankRules = (span: string) => `1、${span}内猜中比赛获得的球票累计排名。
2、每场比赛的球票在赛后30分钟计入榜单。
3、取消的比赛不计入排名。`;

const contestRanks = { week: '一周', month: '一个月', day: '一天' };

export const tips = [
  ...Object.entries(texts).map(([button, content]) => ({ button, title: button, content })),
  ...['expert_top_zq_rules', 'expert_top_lq_rules'].map(button => ({ button, title: '上榜规则', content: rankRules })),
  { button: 'point_market_tip', title: '规则说明', content: marketRules },
  { button: 'king_tip', title: '活动规则', content: contestRules },
  ...Object.entries(contestRanks).map(([kind, span]) => ({
    button: `king_${kind}_tip`,
    title: '活动规则',
    content: contestRankRules(span),
  })),
];
