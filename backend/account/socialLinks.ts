import { pickReader } from '../news/people.ts';
import { type Answers, type Params, refuse } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';
import { Random } from '../world/Random.ts';
import type { World } from '../world/World.ts';
import { type SocialUser, socialAccountsOf } from './SocialAccounts.ts';

/** The social apps, and the part of their credentials that names the user. */
const apps = [
  { type: 1, name: '微信', key: 'wxCode' },
  { type: 2, name: '微博', key: 'wbUid' },
  { type: 3, name: 'QQ', key: 'qqOpenid' },
];

/** Takes the credential of one social app. Here it names its user, whatever it is. */
export function readSocialUser(params: Params): SocialUser {
  const { type, key } = apps.find(({ key }) => params.textOrNull(key)) ?? refuse('授权失败，请重试');
  return { type, openId: params.text(key) };
}

const personOf = ({ type, openId }: SocialUser, seed: number) => pickReader(new Random(seed, type, openId), seed);

/** Lets a phone log in with a social user from now on. */
export const linkSocialUser = (phone: string, user: SocialUser, world: World, time: number) =>
  socialAccountsOf(world).link({ ...user, phone, time, name: personOf(user, world.seed).name });

export const socialLinks: Answers = {
  '/user/app-auth/authList': (_, { me, world }) =>
    socialAccountsOf(world)
      .of(me.phone)
      .map(({ time, phone: _, ...link }) => ({
        ...link,
        logo: personOf(link, world.seed).logo,
        createTime: writeTime(time),
        updateTime: writeTime(time),
        userId: me.id,
      })),

  '/user/app-auth/authBind'(params, { me, now, world }) {
    const user = readSocialUser(params);
    const appName = apps.find(({ type }) => type === user.type)!.name;
    const owner = socialAccountsOf(world).find(user)?.phone;
    if (owner && owner !== me.phone) refuse(`该${appName}账号已绑定其他用户`);
    if (!owner) linkSocialUser(me.phone, user, world, now);
    return true;
  },

  '/user/app-auth/authUnBind'(params, { me, world }) {
    socialAccountsOf(world).unlink(me.phone, params.digits());
    return true;
  },
};
