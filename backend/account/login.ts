import { type Answers, Refusal, refuse } from '../world/Call.ts';
import { captchasOf } from './Captchas.ts';
import { smsCodesOf } from './SmsCodes.ts';
import { socialAccountsOf } from './SocialAccounts.ts';
import { linkSocialUser, readSocialUser } from './socialLinks.ts';

/** What an SMS code is for. */
export const purposes = { login: 1, bind: 2, verify: 3 };

const isMobile = (phone: string) => /^1[3-9]\d{9}$/.test(phone);

export const login: Answers = {
  '/resource/app-do/kaptchaValidate'(params, { world }) {
    if (!captchasOf(world).use(params.text('key'), params.text('code'))) throw new Refusal(500, '图形验证码错误');
    return true;
  },

  '/resource/rse-sms-do/sendCode'(params, { world }) {
    const phone = params.text('phone');
    if (!isMobile(phone)) refuse('手机号格式不正确');
    const code = smsCodesOf(world).make(phone, params.integer('code')) ?? refuse('验证码发送过于频繁，请稍后再试');
    world.sendSms(phone, `【Morvane】验证码${code}，5分钟内有效，请勿告诉他人。`);
    return true;
  },

  /** Renews a login, or logs in with an SMS code or a number that the carrier has verified. */
  '/user/usr-do/login'(params, { world }) {
    const { accounts } = world;
    const accessCode = params.text('accessCode');
    if (accessCode) return accounts.renew(params.text('phone'), accessCode) ?? refuse('登录已过期');
    const smsCode = params.text('smsCode');
    if (smsCode) {
      const phone = params.text('phone');
      expectRight(smsCodesOf(world).use(phone, purposes.login, smsCode));
      return accounts.logIn(phone);
    }
    return accounts.logIn(accounts.takeVerified(params.text('tokenCode')) ?? refuse('本机号码验证失败'));
  },

  '/user/app-auth/authLogin': (params, { world }) => socialAccountsOf(world).logIn(readSocialUser(params)),

  '/user/usr-do/bindPhone'(params, { now, world }) {
    const phone = params.text('phone');
    const user = socialAccountsOf(world).findUnbound(params.text('userId')) ?? refuse('授权已失效，请重新登录');
    expectRight(smsCodesOf(world).use(phone, purposes.bind, params.text('smsCode')));
    linkSocialUser(phone, user, world, now);
    return world.accounts.logIn(phone);
  },
};

export function expectRight(verdict: 'right' | 'wrong' | 'expired') {
  if (verdict === 'wrong') refuse('验证码错误');
  if (verdict === 'expired') refuse('验证码已失效，请重新获取');
}
