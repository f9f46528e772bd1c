import type { How } from '../core/Load';
import { pageOf } from '../core/readRows';
import { integer, listOf, optional, record, text, truth } from '../core/record';
import type { SocialCredential } from '../platform/social';
import { ask, done } from '../server/ask';
import { userId } from '../server/LocalStore';
import { LoginAuth } from '../server/LoginAuth';
import { FocusUserEntity } from './follows/FocusUserEntity';
import { UserInfoEntity } from './UserInfoEntity';

type Text = string | null | undefined;

/** JSON leaves out what is undefined, but the server wants every key. */
export const credentialParams = ({ qqAccessToken, qqOpenid, wbAccessToken, wbUid, wxCode }: SocialCredential) => ({
  qqAccessToken: qqAccessToken ?? null,
  qqOpenid: qqOpenid ?? null,
  wbAccessToken: wbAccessToken ?? null,
  wbUid: wbUid ?? null,
  iosIdentityToken: null,
  wxCode: wxCode ?? null,
});

class FocusList extends record({ list: listOf(integer) }) {}

/** How many of those whom the user follows come at a time. */
export const followsPerPage = 15;

/** The user and their account. */
export const UserApi = {
  /** Logs in with a number and its SMS code, or with the token of the one-tap login. */
  login({ phone, smsCode, token }: { phone?: Text; smsCode?: Text; token?: Text }) {
    const codes = { smsCode: smsCode ?? '', accessCode: '', channel: '', version: '', tokenCode: token ?? '' };
    return ask('/user/usr-do/login', LoginAuth, { phone: phone ?? null, ...codes }, { quiet: false });
  },

  /** Binds a phone to the account that a social login has opened. */
  bindPhone(userId: Text, { phone, smsCode, tokenCode }: { phone: string; smsCode?: Text; tokenCode?: Text }) {
    const params = { phone, smsCode: smsCode ?? '', userId: userId ?? '', tokenCode: tokenCode ?? '' };
    return ask('/user/usr-do/bindPhone', LoginAuth, params, { quiet: false });
  },

  myInviter: (inviter: string) => ask('/user/usr-do/channelPromotionAdd', done, { channel: inviter }),

  /** The purpose is 1 for a login, 2 for binding a phone, 3 for the real-name verification. */
  sendSms: (phone: string, purpose: number) => ask('/resource/rse-sms-do/sendCode', done, { code: purpose, phone }),

  /** Checks what the user has read in the captcha picture of the key. */
  loginSafetyValidate: (typed: string, key: string) =>
    ask('/resource/app-do/kaptchaValidate', done, { key, code: typed }),

  /** Logs in with the credential of one social app. */
  thirdLogin: (credential: SocialCredential) =>
    ask('/user/app-auth/authLogin', LoginAuth, credentialParams(credential), { quiet: false, showLoading: true }),

  getUserInfo: (how: How) => ask('/user/usr-do/userInfo', UserInfoEntity, { id: userId() }, { ...how, anyCode: true }),

  /** The pictures that the server offers. */
  getSystemAvatar: (how: How) => ask('/user/usr-do/avatarList', optional(listOf(text)), undefined, how),

  avatarUpdate: (avatar: string) => ask('/user/usr-do/avatarUpdate', done, { avatar, userId: userId() }),

  nameUpdate: (name: string) => ask('/user/usr-do/nameUpdate', done, { name, userId: userId() }),

  cancelAccount: () => ask('/user/usr-do/cancel', done),

  /** The followed matches of a sport: 1 is football, 2 basketball. */
  getMatchFocusList: (type: number, how: How) =>
    ask('/user/usr-do/matchFocusList', optional(FocusList), { type, userId: userId() }, how),

  /** Follows matches, or follows them no more. True if the server has done so. */
  makeMatchFocusUpdate(list: readonly number[], add: boolean, { type = 1 } = {}) {
    const params = { type, userId: userId(), addOrDel: add ? 1 : 2, list };
    return ask('/user/usr-do/matchFocusUpdate', truth, params, { quiet: false, anyCode: true });
  },

  /** Whom the user follows. */
  myFocusUser: (page: number, how: How) =>
    ask('/user/app-user-focus/my', pageOf(FocusUserEntity, followsPerPage), { page, pageSize: followsPerPage }, how),

  /** Follows a person, who may be known as an expert, as a user or as both. */
  focus: (expertId: Text, { userId }: { userId?: Text } = {}) =>
    ask('/user/app-user-focus/bind', done, { userId: userId ?? null, expertId: expertId ?? null }),

  /** Follows the person no more. */
  unFocus: (expertId: Text, { userId }: { userId?: Text } = {}) =>
    ask('/user/app-user-focus/unbind', done, { userId: userId ?? null, expertId: expertId ?? null }),
};
