import { ToastUtils } from '../core/ToastUtils';
import { settings } from '../platform/settings';
import { wechat } from '../platform/wechat';

const corpId = 'ww4f8a1c07e9b3d26e';

/** Opens a chat with the customer service, or says that the device can't. */
export function openServiceChat() {
  if (!wechat.openServiceChat(corpId, settings.serviceChatUrl)) ToastUtils.show('当前设备无法打开微信客服');
}
