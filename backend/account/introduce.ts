import { postsOf } from '../news/Posts.ts';
import { hour } from '../world/calendar.ts';
import type { World } from '../world/World.ts';
import type { Account } from './Accounts.ts';
import { maskCard } from './identity.ts';
import { socialAccountsOf } from './SocialAccounts.ts';
import { linkSocialUser } from './socialLinks.ts';

const day = 24 * hour;
const longPost =
  '连续看了三个周末的比赛，说几句心里话：球队的问题不在前锋，而在中场没有人敢拿球。希望教练多给年轻人机会，哪怕输几场，我们也愿意等。下轮客场，北看台见。';

/** What somebody who has long been here has told of themselves, by name, in social apps and in posts. */
export function introduce(account: Account, world: World) {
  const now = world.now();
  account.identity = { name: '顾明川', card: maskCard('110101199003070011') };

  // A phone's own user in a social app is named by its number. Here the one of QQ belongs to somebody else.
  const openId = account.phone;
  linkSocialUser(account.phone, { type: 1, openId }, world, now - 50 * day);
  socialAccountsOf(world).link({ type: 2, openId, phone: account.phone, name: null, time: now - 45 * day });
  linkSocialUser('13700137000', { type: 3, openId }, world, now - 45 * day);

  postsOf(world).add(account, '新人报到！', [], now - 60 * day);
  postsOf(world).add(account, longPost, [], now - 30 * day);
  postsOf(world).add(account, '今晚有人一起看球吗？', [], now - 4 * day);
}
