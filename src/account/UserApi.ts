import { Utils } from '../kit/Utils';
import { ApiClient } from '../server/ApiClient';
import { LocalStore } from '../server/LocalStore';
import { LoginAuth } from '../server/LoginAuth';
import { UserInfoEntity } from './UserInfoEntity';

type Text = string | null | undefined;

/** The user and their account. */
export class UserApi {
  /** Logs in with a number and its SMS code, or with the token of the one-tap login. */
  static async login({ phone, smsCode, token }: { phone?: Text; smsCode?: Text; token?: Text }) {
    const codes = { smsCode: smsCode ?? '', accessCode: '', channel: '', version: '', tokenCode: token ?? '' };
    const reply = await ApiClient.post('/user/usr-do/login', { params: { phone: phone ?? null, ...codes } });
    return reply.record(LoginAuth);
  }

  /** Binds a phone to the account that a social login has opened. */
  static async bindPhone(
    userId: Text,
    { phone, smsCode, tokenCode }: { phone: string; smsCode?: Text; tokenCode?: Text },
  ) {
    const params = { phone, smsCode: smsCode ?? '', userId: userId ?? '', tokenCode: tokenCode ?? '' };
    return (await ApiClient.post('/user/usr-do/bindPhone', { params })).record(LoginAuth);
  }

  static async myInviter(inviter: string) {
    return (await ApiClient.post('/user/usr-do/channelPromotionAdd', { params: { channel: inviter } })).code;
  }

  /** The purpose is 1 for a login, 2 for binding a phone, 3 for the real-name verification. */
  static async sendSms(phone: string, purpose: number) {
    return (await ApiClient.post('/resource/rse-sms-do/sendCode', { params: { code: purpose, phone } })).code;
  }

  /** Checks what the user has read in the captcha picture of the key. */
  static async loginSafetyValidate(typed: string, key: string) {
    return (await ApiClient.post('/resource/app-do/kaptchaValidate', { params: { key, code: typed } })).code;
  }

  /** Logs in with the credential of one social app. */
  static async thirdLogin(qqAccessToken: Text, qqOpenid: Text, wbAccessToken: Text, wbUid: Text, wxCode: Text) {
    // JSON leaves out what is undefined, but the server wants every key.
    const params = {
      qqAccessToken: qqAccessToken ?? null,
      qqOpenid: qqOpenid ?? null,
      wbAccessToken: wbAccessToken ?? null,
      wbUid: wbUid ?? null,
      iosIdentityToken: null,
      wxCode: wxCode ?? null,
    };
    return (await ApiClient.post('/user/app-auth/authLogin', { params, showLoading: true })).record(LoginAuth);
  }

  static getUserInfo() {
    return Utils.tryOrNullf(async () => {
      const params = { id: LocalStore.loginAuth?.userId ?? '' };
      const reply = await ApiClient.post('/user/usr-do/userInfo', { params });
      return UserInfoEntity.fromJson(reply.d);
    });
  }

  /** Null when the call fails. */
  static nameUpdate(name: string) {
    return Utils.tryOrNullf(async () => {
      const params = { name, userId: LocalStore.loginAuth?.userId ?? '' };
      return (await ApiClient.post('/user/usr-do/nameUpdate', { params })).c === 200;
    });
  }

  static async cancelAccount() {
    return (await ApiClient.post('/user/usr-do/cancel')).code;
  }

  /** The followed matches of a sport: 1 is football, 2 basketball. */
  static getMatchFocusList({ type = 1 } = {}) {
    const params = { type, userId: LocalStore.loginAuth?.userId ?? '' };
    return ApiClient.post('/user/usr-do/matchFocusList', { params });
  }

  /** Follows matches, or follows them no more. Whether the server has done so. */
  static async makeMatchFocusUpdate(list: readonly number[], add: boolean, { type = 1 } = {}) {
    const params = { type, userId: LocalStore.loginAuth?.userId ?? '', addOrDel: add ? 1 : 2, list };
    const reply = await Utils.tryOrNullf(() => ApiClient.post('/user/usr-do/matchFocusUpdate', { params }));
    return reply?.d === true;
  }

  /** Follows a person, who may be known as an expert, as a user or as both. */
  static async focus(expertId: Text, { userId }: { userId?: Text } = {}) {
    const params = { userId: userId ?? null, expertId: expertId ?? null };
    return (await ApiClient.post('/user/app-user-focus/bind', { params })).code;
  }

  /** Follows the person no more. */
  static async unFocus(expertId: Text, { userId }: { userId?: Text } = {}) {
    const params = { userId: userId ?? null, expertId: expertId ?? null };
    return (await ApiClient.post('/user/app-user-focus/unbind', { params })).code;
  }
}
