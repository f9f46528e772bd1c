import { User } from '../../account/User';
import { ToastUtils } from '../../core/ToastUtils';
import { copy } from '../../kit/copy';
import { doJump } from '../../kit/jump';
import { onEvent } from '../../platform/analytics';
import type { ResourceEntity } from '../../resources/ResourceEntity';

/** Whoever taps before their profile has come waits for it. */
async function isMember() {
  if (User.isLogin && !User.userInfo) await ToastUtils.tellFailure('加载失败，请检查网络', User.profile.look);
  return User.userInfo?.isVip === 1;
}

/** What stands on the button of a card: the second line for members, the first for everybody else. */
export function buttonTextOf({ extInfo }: ResourceEntity) {
  const lines = extInfo?.split('\n') ?? [];
  return (lines.length > 1 ? lines[User.userInfo?.isVip ?? 0] : lines[0]) ?? '';
}

export const report = (value: number) => onEvent('syhy', { syhy: String(value) });

/** Follows the jump of a card, if it has one, and reports what the jump names. */
function follow({ href }: ResourceEntity, events: Readonly<Record<string, number>> = {}) {
  if (!href?.includes('{')) return;
  for (const [part, value] of Object.entries(events)) if (href.includes(part)) report(value);
  doJump(href);
}

/** What the buttons do, by the kind of card. Most are for members only. */
export const use = {
  benefit: async (card: ResourceEntity) => (await isMember()) && follow(card),

  plan(card: ResourceEntity) {
    report(1);
    follow(card);
  },

  discount: async (card: ResourceEntity) => (await isMember()) && follow(card, { ai: 3, home: 2 }),

  /** Leads on, or copies a text to be used elsewhere. */
  async right(card: ResourceEntity) {
    if (!User.isLogin) return User.doLogin();
    if (!(await isMember()) || !card.href) return;
    if (card.href.includes('{')) return follow(card, { recharge: 4, editName: 6 });
    report(5);
    await copy(card.href, '复制成功');
  },
};
