import { action, observable } from 'mobx';
import { Controller } from '../../core/Container';
import type { Page } from '../../core/Page';
import { UserApi } from '../../server/api/UserApi';
import { oneAtATime } from '../../utils/oneAtATime';
import { ToastUtils } from '../../utils/ToastUtils';
import { Utils } from '../../utils/Utils';

declare module '../../core/Container' {
  interface Registry {
    InviterController: InviterController;
  }
}

/** Takes the name of who has invited the user. */
export class InviterController extends Controller {
  @observable accessor inviter = '';

  constructor(private readonly page: Page) {
    super();
  }

  @action enter(inviter: string) {
    this.inviter = inviter;
  }

  readonly onSubmit = oneAtATime(async () => {
    if (!this.inviter) {
      ToastUtils.show('请输入邀请人名称');
      return;
    }
    const result = await Utils.tryOrNullf(() => UserApi.myInviter(this.inviter));
    if (result !== 200) return;
    ToastUtils.show('填写成功');
    this.page.close();
  });

  onJump() {
    this.page.close();
  }
}
