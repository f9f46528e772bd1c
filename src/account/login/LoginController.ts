import { action, observable } from 'mobx';
import { Controller } from '../../core/Container';
import { explain, Failure } from '../../core/Failure';
import { log } from '../../core/log';
import { oneAtATime } from '../../core/oneAtATime';
import { pages } from '../../core/pages';
import { waitFor } from '../../core/waitFor';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { onEvent } from '../../platform/analytics';
import { type SocialCredential, social } from '../../platform/social';
import { LoginAuth } from '../../server/LoginAuth';
import { logIn } from '../logIn';
import { UserApi } from '../UserApi';
import { CountDown } from './CountDown';
import { LoginType } from './LoginType';

/** What the login asks the user on the way. */
interface LoginViews {
  askAgreement(): Promise<boolean>;
  /** Answers true once the server has accepted the code in the picture. */
  askCaptcha(): Promise<boolean | undefined>;
}

/** The way in with a phone and an SMS code, or with a social app. The page of the phone and that of the code share it. */
export class LoginController extends Controller {
  readonly countDown = new CountDown(this.signal);
  @observable accessor agree = false;
  /** The number that the last code went to. */
  phone = '';
  /** The number that may have got a code, though no reply said so. */
  #unanswered = '';
  /** The social login that is to get a phone. */
  authRecord: LoginAuth | null;

  /** Belongs to the page of the phone. */
  constructor(
    readonly type: LoginType,
    auth: string | undefined,
    private readonly views: LoginViews,
  ) {
    super();
    this.authRecord = type === LoginType.bind ? readAuth(auth) : null;
  }

  override onInit() {
    social.replies.listen(({ app, credential }) => {
      log(app, credential ? 'authorised' : 'not authorised');
      if (credential) void this.thirdLogin(credential);
    }, this.signal);
  }

  readonly doSendSms = oneAtATime(async (phone: string) => {
    if (!(await this.checkAgree())) return;
    if (!/^1[3-9]\d{9}$/.test(phone)) {
      await ConfirmDialog.alert('请输入正确的手机号');
      return;
    }
    // Who went back from the page of the code has one already, and the server would refuse another so soon.
    const hasCode = phone === this.phone && this.countDown.seconds > 0;
    if (!hasCode && !((await this.views.askCaptcha()) && (await this.#sendSms(phone)))) return;
    this.phone = phone;
    void pages.push('/login/verify', { args: this });
  });

  readonly resendSms = oneAtATime(() => this.#sendSms(this.phone));

  /** Logs in with the SMS code, or binds the phone that it went to. */
  readonly doLogin = oneAtATime(async (smsCode: string) => {
    if (!(await this.checkAgree())) return;
    onEvent('wode_yjdl_dl');
    const { phone } = this;
    const binds = this.type === LoginType.bind;
    const auth = await this.#getLogin(() =>
      binds ? UserApi.bindPhone(this.authRecord?.userId, { phone, smsCode }) : UserApi.login({ phone, smsCode }),
    );
    if (auth) await logIn(auth, { asksInviter: !binds && auth.first });
  });

  /** Logs in with the credential of a social app. An account without a phone, whose number begins with 2, gets one first. */
  readonly thirdLogin = oneAtATime(async (credential: SocialCredential) => {
    const auth = await this.#getLogin(() => UserApi.thirdLogin(credential));
    if (!auth?.phone) return;
    if (!auth.phone.startsWith('2')) {
      await logIn(auth);
    } else if (this.type === LoginType.bind) {
      this.authRecord = auth;
    } else {
      const params = { auth: JSON.stringify(auth.toJson()) };
      await pages.push('/login', { args: LoginType.bind, params, again: true });
    }
  });

  /** Whether the user accepts the agreements, asking for it if need be. */
  async checkAgree() {
    if (!this.agree && (await this.views.askAgreement())) this.agreeUserPrivacy();
    return this.agree;
  }

  @action agreeUserPrivacy() {
    onEvent('wode_dxdl_xy', { wode_dxdl_xy: this.agree ? '0' : '1' });
    this.agree = !this.agree;
  }

  /** Whether the user has a code to type. */
  async #sendSms(phone: string) {
    const send = () => UserApi.sendSms(phone, this.type.smsPurpose);
    const answer = await waitFor(this.signal, explain('发送', '验证码发送失败，请稍后再试'), send);
    if (answer === true) {
      this.#unanswered = '';
      this.countDown.start();
      return true;
    }
    if (answer.code === null) {
      this.#unanswered = phone;
      return false;
    }
    // The server refuses another one so soon after the first, which has come after all.
    return phone === this.#unanswered;
  }

  async #getLogin(call: () => Promise<LoginAuth | Failure>) {
    const auth = await waitFor(this.signal, '登录失败，请稍后再试', call);
    return auth instanceof Failure ? null : auth;
  }
}

function readAuth(text = '') {
  try {
    return LoginAuth.fromJson(JSON.parse(text));
  } catch (error) {
    // The message could quote the token.
    log('no social login to bind', (error as Error).name);
    return null;
  }
}
