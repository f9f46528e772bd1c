import { Controller } from '../core/Container';
import { ToastUtils } from '../core/ToastUtils';
import { settings } from '../platform/settings';
import { social } from '../platform/social';

declare module '../core/Container' {
  interface Registry {
    SocialSdkService: SocialSdkService;
  }
}

/** Asks the social apps for their users. The page that asks listens for the answer itself. */
export class SocialSdkService extends Controller {
  /** Registers the app with them, once the shell is there. */
  initThird() {
    return social.register(settings.social);
  }

  onWechatLogin() {
    if (!social.authorise('wechat', { scope: 'snsapi_userinfo', state: 'auth' }))
      ToastUtils.show('当前设备无法打开微信');
  }

  onQQLogin() {
    if (!social.authorise('qq', { scope: 'get_simple_userinfo' })) ToastUtils.show('当前设备无法打开QQ');
  }

  onWeiboLogin() {
    if (!social.authorise('weibo', { scope: 'all' })) ToastUtils.show('当前设备无法打开微博');
  }
}
