import { action, observable } from 'mobx';
import { UserApi } from '../../server/api/UserApi';
import { ApiClient } from '../../server/http/ApiClient';
import { oneAtATime } from '../../utils/oneAtATime';
import { ToastUtils } from '../../utils/ToastUtils';
import { Utils } from '../../utils/Utils';

/** A code in a picture, which the server draws for a key of ours, and what the user reads in it. */
export class Captcha {
  @observable accessor key = Utils.getRandomString();
  @observable accessor code = '';
  /** Stays after the first wrong code. */
  @observable accessor showError = false;

  get picture() {
    return `${ApiClient.baseUrl}resource/app-do/kaptcha?key=${this.key}`;
  }

  /** Answers true when the server accepts the code; otherwise there is another picture to read. */
  readonly checkCode = oneAtATime(async () => {
    if (!this.code) {
      ToastUtils.show('请输入验证码');
      return false;
    }
    const result = await Utils.tryOrNullf(() => UserApi.loginSafetyValidate(this.code, this.key));
    if (result !== 200) this.#reject();
    return result === 200;
  });

  @action enter(code: string) {
    this.code = code;
  }

  @action refreshCode() {
    this.key = Utils.getRandomString();
  }

  @action #reject() {
    this.refreshCode();
    this.code = '';
    this.showError = true;
  }
}
