import { action, observable } from 'mobx';
import { Controller } from '../../core/Container';
import { explain, Failure } from '../../core/Failure';
import { oneAtATime } from '../../core/oneAtATime';
import type { Page } from '../../core/Page';
import { ToastUtils } from '../../core/ToastUtils';
import { waitFor } from '../../core/waitFor';
import { User } from '../User';
import { UserApi } from '../UserApi';
import { whenWriterChanges } from '../whenWriterChanges';

/** Takes the name of who has invited the user. */
export class InviterController extends Controller {
  @observable accessor inviter = '';

  constructor(private readonly page: Page) {
    super();
  }

  override onInit() {
    whenWriterChanges(() => this.enter(''), this.signal);
  }

  @action enter(inviter: string) {
    this.inviter = inviter;
  }

  readonly onSubmit = oneAtATime(async () => {
    if (!this.inviter) {
      ToastUtils.show('请输入邀请人名称');
      return;
    }
    const { inviter } = this;
    const submit = () =>
      User.change(
        () => UserApi.myInviter(inviter),
        user => user.channelPromotion === inviter.trim(),
      );
    if ((await waitFor(this.signal, explain('提交'), submit)) instanceof Failure) return;
    ToastUtils.show('填写成功');
    this.page.close();
  });

  onJump() {
    this.page.close();
  }
}
