import { beforeEach, expect, test, vi } from 'vitest';
import { Backend } from '../Backend.ts';
import { call } from '../call.fixture.ts';

const day = 24 * 60 * 60_000;

let now: number;
let backend: Backend;
const sendSms = vi.fn();

beforeEach(() => {
  now = new Date(2026, 2, 5, 14).getTime();
  backend = new Backend({ now: () => now, sendSms });
});

/** Logs a phone in, and asks for it from then on. */
function open(phone: string) {
  const { token } = backend.world.accounts.logIn(phone);
  const ask = (path: string, params?: unknown) => call(backend, path, params, token);
  return { ask, profile: async () => (await ask('/user/usr-do/userInfo', { id: '' })).d };
}

test('picture, name and inviter change only as often as the profile tells', async () => {
  const { ask, profile } = open('13800138000');
  const rename = async (name: string) => (await ask('/user/usr-do/nameUpdate', { name, userId: '' })).c;
  expect(await profile()).toMatchObject({ avatarUpdateDays: 0, channelAddDays: 7, realName: null });
  await ask('/user/usr-do/avatarUpdate', { avatar: '/pictures/avatar/5.svg', userId: '' });
  expect([await rename('北看台老球迷'), await rename('老球迷')]).toEqual([500, 200]);
  expect(await profile()).toMatchObject({ avatar: '/pictures/avatar/5.svg', avatarUpdateDays: 30, name: '老球迷' });

  now += 8 * day;
  expect(await rename('新球迷')).toBe(500);
  expect(await profile()).toMatchObject({ avatarUpdateDays: 22, channelAddDays: 0 });
  expect((await ask('/user/usr-do/channelPromotionAdd', { channel: 'MORVANE' })).c).toBe(500);
  now += 83 * day;
  expect(await rename('新球迷')).toBe(200);
});

test('a social user belongs to one account, until that is cancelled', async () => {
  const [one, other] = [open('13800138001'), open('13800138002')];
  const link = async ({ ask }: typeof one) => (await ask('/user/app-auth/authBind', { wxCode: 'fan' })).c;
  expect([await link(one), await link(one), await link(other)]).toEqual([200, 200, 500]);
  expect((await one.ask('/user/app-auth/authList')).d).toMatchObject([{ type: 1, name: expect.any(String) }]);
  await one.ask('/user/usr-do/cancel');
  expect(await link(other)).toBe(200);
  await other.ask('/user/app-auth/authUnBind', 1);
  expect((await other.ask('/user/app-auth/authList')).d).toEqual([]);
});

test('a name is verified by the number of its card, and by a code that a slip does not cost', async () => {
  const { ask, profile } = open('13800138003');
  await ask('/resource/rse-sms-do/sendCode', { code: 3, phone: '13800138003' });
  const smsCode = /\d{6}/.exec(sendSms.mock.lastCall?.[1])![0];
  const check = (cardNo: string, code = smsCode) =>
    ask('/user/app-auth/checkName', { cardNo, name: '林一鸣', smsCode: code });
  expect(await check('11010119900307001X')).toMatchObject({ c: 200, d: false });
  expect(await check('110101199003070011', 'none')).toMatchObject({ c: 500, t: '验证码错误' });
  expect(await check('110101199003070011')).toMatchObject({ c: 200, d: true });
  expect(await profile()).toMatchObject({ realName: '林一鸣', cardId: '110***********0011' });
});

test.each(['13800138004', '13800138088'])(
  'whoever comes back after cancelling an account begins anew: %s',
  async phone => {
    const first = open(phone);
    await first.ask('/user/usr-do/nameUpdate', { name: '老球迷', userId: '' });
    await first.ask('/user/usr-do/cancel');
    const { ask, profile } = open(phone);
    expect(await profile()).toMatchObject({ qiuGold: 100, isVip: 0, vipEndTime: null, name: `球迷${phone.slice(-4)}` });
    expect((await ask('/user/usr-coupon-do/myCouponList', { status: 1, userId: '' })).d).toEqual([]);
  },
);
