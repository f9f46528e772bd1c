import { coinsOf } from '../payments/Ledger.ts';
import { isVip, vipEnd } from '../payments/vip.ts';
import { type Answers, Refusal, refuse } from '../world/Call.ts';
import { hour, writeTime } from '../world/calendar.ts';
import type { Account } from './Accounts.ts';
import { socialAccountsOf } from './SocialAccounts.ts';

const day = 24 * hour;

/** How many days must lie between two changes of the picture, and of the name, and how many a newcomer has to name who invited them. */
const waits = { avatar: 30, name: 90, memberName: 3, inviter: 7 };

/** How many of so many days after a time are still to come; none without a time. */
const daysLeft = (days: number, since: number | null, now: number) =>
  since === null ? 0 : Math.max(0, Math.ceil((since + days * day - now) / day));

/** An account exists since it got its first coins. */
const inviterDays = (me: Account, now: number) => daysLeft(waits.inviter, coinsOf(me).records.at(-1)!.time, now);

/** The advertisers who invite users, besides the users themselves. */
const promoters = ['MORVANE', '球迷俱乐部'];

/** Only the service itself may bear a name with one of these. */
const reserved = /官方|客服|管理员|MORVANE/i;

/** A name is as long as ten letters, or as five Chinese characters. */
const isLong = (name: string) => name.replace(/[^ -~]/gu, '--').length > 10;

/** What the server offers to those who show no picture of their own. */
const avatars = Array.from({ length: 7 }, (_, i) => `/pictures/avatar/${9001 + i}.svg`);

export const user: Answers = {
  '/user/usr-do/avatarList': () => avatars,

  '/user/usr-do/userInfo'(_, { me, now }) {
    const { id, phone, name, avatar, avatarChangedAt, identity, inviter } = me;
    const end = vipEnd(me);
    return {
      avatar,
      id,
      name,
      phone,
      type: 1,
      qiuGold: coinsOf(me).balance,
      avatarUpdateDays: daysLeft(waits.avatar, avatarChangedAt, now),
      channelAddDays: inviterDays(me, now),
      channelPromotion: inviter,
      isVip: isVip(me, now) ? 1 : 0,
      vipEndTime: end ? writeTime(end) : null,
      realName: identity?.name ?? null,
      cardId: identity?.card ?? null,
    };
  },

  '/user/usr-do/nameUpdate'(params, { me, now }) {
    const name = params.text('name').trim();
    if (!name) refuse('请输入昵称');
    if (isLong(name)) refuse('昵称过长');
    if (reserved.test(name)) refuse('昵称包含敏感词，请修改');
    // The app tells by itself how often a name may change.
    const wait = isVip(me, now) ? waits.memberName : waits.name;
    if (daysLeft(wait, me.nameChangedAt, now)) throw new Refusal(500, '修改过于频繁');
    me.name = name;
    me.nameChangedAt = now;
    return true;
  },

  '/user/usr-do/avatarUpdate'(params, { me, now }) {
    const avatar = params.text('avatar');
    if (!/^\/(uploads|pictures\/avatar)\/\d+/.test(avatar)) refuse('图片不存在');
    const days = daysLeft(waits.avatar, me.avatarChangedAt, now);
    if (days) refuse(`${days}日后可以修改头像`);
    me.avatar = avatar;
    me.avatarChangedAt = now;
    return true;
  },

  '/user/usr-do/channelPromotionAdd'(params, { me, now, world }) {
    const inviter = params.text('channel').trim();
    if (me.inviter) refuse('您已绑定过邀请人');
    if (!inviterDays(me, now)) refuse('绑定邀请人时间已过');
    if ([me.name, me.id].includes(inviter)) refuse('不能邀请自己');
    if (!promoters.includes(inviter) && !world.accounts.has(inviter)) refuse('邀请人不存在');
    me.inviter = inviter;
    return true;
  },

  '/user/usr-do/cancel'(_, { me, world }) {
    world.accounts.cancel(me);
    socialAccountsOf(world).unlink(me.phone);
    return true;
  },
};
