import type { Answers } from './Call.ts';

const addition = 1;

export const user: Answers = {
  '/user/usr-do/userInfo': (_, { me: { id, phone, name, avatar } }) => ({
    avatar,
    id,
    name,
    phone,
    type: 1,
    qiuGold: 0,
    avatarUpdateDays: 0,
    isVip: 0,
  }),

  '/user/usr-do/matchFocusList': (params, { me }) => ({ list: me.followed.get(params.integer('type')) ?? [] }),

  '/user/usr-do/matchFocusUpdate'(params, { me }) {
    const sport = params.integer('type');
    const changed = params.integers('list');
    const kept = (me.followed.get(sport) ?? []).filter(id => !changed.includes(id));
    me.followed.set(sport, params.integer('addOrDel') === addition ? [...changed, ...kept] : kept);
    return true;
  },
};
