import { action, computed, observable, observableRef, runInAction } from 'mobx';
import { Controller } from '../../core/Container';
import { explain } from '../../core/Failure';
import { oneAtATime } from '../../core/oneAtATime';
import { waitFor } from '../../core/waitFor';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { rememberUser } from '../../server/rememberUser';
import { CountDown } from '../login/CountDown';
import { User } from '../User';
import { UserApi } from '../UserApi';
import { whenWriterChanges } from '../whenWriterChanges';
import { SecurityApi } from './SecurityApi';

const smsPurpose = 3;

/** 18 characters: the region, the day of birth, a number and a check. */
const cardNumber = /^[1-9]\d{5}(18|19|20)\d{2}(0[1-9]|1[0-2])([0-2][1-9]|10|20|30|31)\d{3}[0-9Xx]$/;

/** Until the next SMS code, also for who leaves the page and comes back. */
const countDown = new CountDown();

/** Takes the real name of the user, the number of their id card, and a code that proves the phone is theirs. */
export class VerifyController extends Controller {
  readonly countDown = countDown;
  @observable accessor name = '';
  @observable accessor card = '';
  @observable accessor smsCode = '';
  /** What the server has accepted here, for as long as the profile doesn't tell. */
  @observableRef private accessor accepted: { name: string; card: string; isMine: () => boolean } | null = null;

  override onInit() {
    whenWriterChanges(() => this.#forget(), this.signal);
  }

  @action #forget() {
    this.name = '';
    this.card = '';
    this.smsCode = '';
  }

  @computed get valid() {
    return this.name !== '' && cardNumber.test(this.card);
  }

  /** Who the user is, once that is verified. */
  get verified() {
    const user = User.userInfo;
    if (user?.isVerified) return { name: user.realName!, card: user.cardId! };
    return this.accepted?.isMine() ? this.accepted : null;
  }

  @action enter(field: 'name' | 'card' | 'smsCode', text: string) {
    this[field] = text;
  }

  readonly sendSms = oneAtATime(async () => {
    const phone = User.userInfo?.phone;
    if (!phone || this.countDown.seconds) return;
    await waitFor(this.signal, explain('发送', '验证码发送失败，请稍后再试'), () => UserApi.sendSms(phone, smsPurpose));
    this.countDown.start();
  });

  readonly submit = oneAtATime(async () => {
    const { name, card, smsCode } = this;
    const isMine = rememberUser();
    const check = () =>
      User.change(
        () => SecurityApi.authCheckName(name, card, smsCode),
        user => user.isVerified,
      );
    const isRight = await waitFor(this.signal, explain('认证'), check);
    if (isRight === true) runInAction(() => (this.accepted = { name, card, isMine }));
    else if (isRight === false) await ConfirmDialog.alert('信息填写有误，请核对后重新提交');
  });
}
