/** What can be recharged at once. */
export const packages = [
  { id: '1', gold: 6, payAmt: 6, content: '', tag: null },
  { id: '2', gold: 30, payAmt: 30, content: '', tag: null },
  { id: '3', gold: 70, payAmt: 68, content: '赠2球币', tag: null },
  { id: '4', gold: 135, payAmt: 128, content: '赠7球币', tag: '热门' },
  { id: '5', gold: 350, payAmt: 328, content: '赠22球币', tag: null },
  { id: '6', gold: 710, payAmt: 648, content: '赠62球币', tag: '超值' },
];

/** What has been paid for coins. Without a package, a coin is a yuan. */
export const yuanFor = (coins: number) => packages.find(({ gold }) => gold === coins)?.payAmt ?? coins;
