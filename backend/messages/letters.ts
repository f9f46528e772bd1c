import type { Account } from '../account/Accounts.ts';
import { coinsOf } from '../payments/Ledger.ts';
import { jump } from '../resources/entries.ts';
import type { Call } from '../world/Call.ts';
import { hour } from '../world/calendar.ts';

interface Letter {
  id: number;
  time: number;
  title: string;
  content: string;
  button?: string;
  /** Where it leads: a jump, or a page of the server's web site. */
  url?: string;
}

type Text = Omit<Letter, 'id' | 'time'>;

const welcome: Text = {
  title: '欢迎来到 Morvane',
  content: '100球币已到账，快去看看专家和模型怎么说。',
  button: '查看',
  url: jump('/my/coin/history'),
};

/** What the service writes again and again. */
const texts: readonly Text[] = [
  { title: '优惠券即将到期', content: '您有优惠券即将到期，请尽快使用。', button: '去使用', url: jump('/my/coupons') },
  {
    title: '周末焦点战前瞻',
    content: '五场焦点战，二十位专家的观点都在这里。',
    button: '查看',
    url: jump('/expert/top'),
  },
  {
    title: '系统维护通知',
    content:
      '为了给您带来更稳定的服务，我们将于周二凌晨2:00至5:00进行系统维护。维护期间，充值、购买方案、评论和发帖将暂停，比分与赛况不受影响。维护可能提前结束，也可能延长，请以实际情况为准。给您带来的不便，敬请谅解。',
  },
  { title: '隐私政策更新', content: '隐私政策已更新，请您查看。', button: '查看', url: '/html/privacyPolicy.html' },
  {
    title: '会员每日免费方案已更新，今日精选足球与篮球各五篇，数量有限，先到先得',
    content: '会员每天可免费解锁一篇。',
    url: jump('/vip/free'),
  },
];

/** Whoever has long been here gets one so often. */
const interval = 14 * hour;

/** All that the service has written to a user so far, the latest first. */
export function lettersTo(me: Account, { now }: Pick<Call, 'now'>): Letter[] {
  const begin = coinsOf(me).records.at(-1)!.time;
  const count = me.hasPast ? Math.floor((now - begin) / interval) : 0;
  const later = Array.from({ length: count }, (_, i) => ({
    ...texts[i % texts.length]!,
    id: i + 2,
    time: begin + (i + 1) * interval,
  }));
  return [{ ...welcome, id: 1, time: begin }, ...later].reverse();
}
