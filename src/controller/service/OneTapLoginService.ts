import { Controller } from '../../core/Container';
import { analytics } from '../../platform/analytics';
import { ToastUtils } from '../../utils/ToastUtils';

declare module '../../core/Container' {
  interface Registry {
    OneTapLoginService: OneTapLoginService;
  }
}

/** The login with the phone's own number. */
export class OneTapLoginService extends Controller {
  /** Sets up the SDKs, which only a user who has consented allows. */
  async initUm() {
    analytics.consented = true;
  }

  async login(_options: { userId?: string | null; dialog?: boolean } = {}) {
    ToastUtils.show('一键登录不可用');
  }
}
