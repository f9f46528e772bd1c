import { vipEnd } from '../payments/vip.ts';
import { type Answers, refuse } from '../world/Call.ts';
import { writeTime } from '../world/calendar.ts';

const addition = 1;

/** The advertisers who invite users, besides the users themselves. */
const promoters = ['MORVANE', '球迷俱乐部'];

export const user: Answers = {
  '/user/usr-do/userInfo'(_, { me, now }) {
    const { id, phone, name, avatar, ledger, inviter } = me;
    const end = vipEnd(me);
    return {
      avatar,
      id,
      name,
      phone,
      type: 1,
      qiuGold: ledger.balance,
      avatarUpdateDays: 0,
      channelAddDays: 7,
      channelPromotion: inviter,
      isVip: end && now < end ? 1 : 0,
      vipEndTime: end ? writeTime(end) : null,
    };
  },

  '/user/usr-do/matchFocusList': (params, { me }) => ({ list: me.followed.get(params.integer('type')) ?? [] }),

  '/user/usr-do/matchFocusUpdate'(params, { me }) {
    const sport = params.integer('type');
    const changed = params.integers('list');
    const kept = (me.followed.get(sport) ?? []).filter(id => !changed.includes(id));
    me.followed.set(sport, params.integer('addOrDel') === addition ? [...changed, ...kept] : kept);
    return true;
  },

  '/user/usr-do/nameUpdate'(params, { me }) {
    me.name = params.text('name');
    return true;
  },

  '/user/usr-do/channelPromotionAdd'(params, { me, world }) {
    const inviter = params.text('channel').trim();
    if (me.inviter) refuse('您已绑定过邀请人');
    if ([me.name, me.id].includes(inviter)) refuse('不能邀请自己');
    if (!promoters.includes(inviter) && !world.accounts.has(inviter)) refuse('邀请人不存在');
    me.inviter = inviter;
    return true;
  },

  '/user/usr-do/cancel'(_, { me, world }) {
    world.accounts.cancel(me);
    return true;
  },
};
