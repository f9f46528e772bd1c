import { action, observable } from 'mobx';
import { Failure } from '../../core/Failure';
import { oneAtATime } from '../../core/oneAtATime';
import { offline, ToastUtils } from '../../core/ToastUtils';
import { waitFor } from '../../core/waitFor';
import { ApiClient } from '../../server/ApiClient';
import { UserApi } from '../UserApi';

const alphabet = 'AaBbCcDdEeFfGgHhIiJjKkLlMmNnOoPpQqRrSsTtUuVvWwXxYyZz1234567890';

/** Tells this picture from others; it is no secret. */
const randomKey = () =>
  Array.from({ length: 20 }, () => alphabet[Math.floor(Math.random() * alphabet.length)]).join('');

/** A code in a picture, which the server draws for a key of ours, and what the user reads in it. */
export class Captcha {
  @observable accessor key = randomKey();
  @observable accessor code = '';
  /** Stays after the first wrong code. */
  @observable accessor showError = false;

  /** The signal ends the waiting for the server. */
  constructor(private readonly signal: AbortSignal) {}

  get picture() {
    return `${ApiClient.baseUrl}resource/app-do/kaptcha?key=${this.key}`;
  }

  /** Whether the server accepts the code. If not, there is another picture to read: each serves only once, also without a reply. */
  readonly checkCode = oneAtATime(async () => {
    if (!this.code) {
      ToastUtils.show('请输入验证码');
      return false;
    }
    const check = async () => {
      const answer = await UserApi.loginSafetyValidate(this.code, this.key);
      return answer instanceof Failure && answer.code !== null ? ('wrong' as const) : answer;
    };
    const result = await waitFor(this.signal, offline, check);
    if (result !== true) this.#startAnew(result === 'wrong');
    return result === true;
  });

  @action enter(code: string) {
    this.code = code;
  }

  @action refreshCode() {
    this.key = randomKey();
  }

  @action #startAnew(isWrong: boolean) {
    this.refreshCode();
    this.code = '';
    this.showError ||= isWrong;
  }
}
