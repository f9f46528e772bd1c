import { Controller } from '../core/Container';
import { Failure } from '../core/Failure';
import { afterFirstContent } from '../core/firstContent';
import { log } from '../core/log';
import { pages } from '../core/pages';
import { ToastUtils } from '../core/ToastUtils';
import { agreementUrl } from '../kit/agreements';
import { analytics, onEvent } from '../platform/analytics';
import { type LoginToken, type OneTapPage, oneTapLogin, type TokenResult } from '../platform/oneTapLogin';
import { AppConfig } from '../resources/AppConfig';
import { CommonHeader } from '../server/CommonHeader';
import { logIn } from './logIn';
import { LoginType } from './login/LoginType';
import { UserApi } from './UserApi';

declare module '../core/Container' {
  interface Registry {
    OneTapLoginService: OneTapLoginService;
  }
}

const page: Omit<OneTapPage, 'dialog'> = {
  loginText: '本机号码一键登录',
  switchText: '短信登录',
  agreements: [
    { name: '《服务协议》', url: agreementUrl('serviceAgreement') },
    { name: '《隐私政策》', url: agreementUrl('privacyPolicy') },
  ],
};

/** The phone's codes for a user who has closed its page or wants to log in another way. */
const left = new Set(['700000', '700001']);

/** The phone's codes for a login that it can't offer. */
const unavailable = /^6000(0[45789]|1[0123457]|21|25)$/;

/** The login with the phone's own number. Where the phone doesn't offer it, an SMS code does. */
export class OneTapLoginService extends Controller {
  /** What the user is logging in with. The phone may hand it over more than once. */
  #token: string | undefined;

  /** Starts the services of the phone that only a user who has consented allows. */
  async initUm() {
    analytics.start(AppConfig.current.isDebug ? 'Umeng' : CommonHeader.toJson().channel);
    await afterFirstContent(oneTapLogin.prepare);
  }

  /** Asks for the login page of the phone. When this is done, the user is not. */
  async login({ dialog = false } = {}) {
    oneTapLogin.open(
      { ...page, dialog },
      {
        onTokenResult: result => void this.#onTokenResult(result),
        onLoginToken: result => void this.#onLoginToken(result),
      },
    );
  }

  async #onTokenResult({ code, msg, token }: TokenResult) {
    log('result', code, msg);
    if (left.has(code)) this.#token = undefined;
    if (code === '600000') await this.quickLogin(token);
    else if (code === '700001') this.#openSmsLogin();
    else if (unavailable.test(code)) {
      ToastUtils.show(`调用一键登录失败：${msg}\n请使用短信验证码方式登录`);
      this.#openSmsLogin();
    } else oneTapLogin.hideLoading();
  }

  async #onLoginToken({ resultCode, token }: LoginToken) {
    log('login token', resultCode);
    if (resultCode === '600000') await this.quickLogin(token);
    else if (resultCode === '600017') this.#openSmsLogin();
    else if (resultCode === '700001') oneTapLogin.close();
    else if (resultCode === '600015') {
      oneTapLogin.close();
      ToastUtils.show('登录失败，请重新登录');
    }
  }

  #openSmsLogin() {
    oneTapLogin.close();
    void pages.push('/login', { args: LoginType.login });
  }

  /** Exchanges the phone's token for a login. */
  async quickLogin(token: string | undefined) {
    if (!token || token === this.#token) return;
    this.#token = token;
    onEvent('wode_yjdl_dl');
    const auth = await ToastUtils.tellFailure('登录失败，请重新登录', () => UserApi.login({ token }));
    if (auth instanceof Failure) return oneTapLogin.hideLoading();
    if (token !== this.#token) return;
    oneTapLogin.close();
    await logIn(auth);
  }
}
