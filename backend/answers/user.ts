import { type Answers, Refusal } from './Call.ts';

const addition = 1;

export const user: Answers = {
  '/user/usr-do/login'(params, { world: { accounts } }) {
    const accessCode = params.text('accessCode');
    if (accessCode) return accounts.renew(params.text('phone'), accessCode) ?? refuse('登录已过期');
    const phone = accounts.takeVerified(params.text('tokenCode'));
    return phone ? accounts.logIn(phone) : refuse('本机号码验证失败');
  },

  '/user/usr-do/userInfo': (_, { me: { id, phone, name, avatar, coins } }) => ({
    avatar,
    id,
    name,
    phone,
    type: 1,
    qiuGold: coins,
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

  '/user/usr-do/nameUpdate'(params, { me }) {
    me.name = params.text('name');
    return true;
  },

  '/user/usr-do/cancel'(_, { me, world }) {
    world.accounts.cancel(me);
    return true;
  },
};

function refuse(text: string): never {
  throw new Refusal(500, text, text);
}
