/** What a plan is sold with, as the server numbers it. */
export const offers = { firstPurchase: 1, fans: 2, vip: 3 };

interface Rules {
  /** As it ends a sentence that tells of it. */
  name: string;
  title: string;
  content: string;
}

const refund = (who: string, first: string): Rules => ({
  name: `${who}不中退款`,
  title: `${who}不中退说明`,
  content: [
    first,
    '2. 建议选项中的首选和次选均不中，则为不中。',
    '3. 比赛赛果确认后的半小时内，实付球币金额自动退款至球币余额内。',
  ].join('\n'),
});

export const offerRules: Readonly<Record<number, Rules>> = {
  [offers.firstPurchase]: refund('首购', '1.首次购买该专家的方案且选项不中，即可享受不中退活动。'),
  [offers.fans]: refund('粉丝', '1. 购买方案前关注专家，即可享受不中退活动。'),
  [offers.vip]: {
    name: '“会员免费看”权益',
    title: '会员免费解锁方案',
    content: '会员每天可免费解锁1篇专家方案',
  },
};
